/*
 * Three components without inputs or logic, each of which renders one fixed image under its own
 * selector.
 */
import { Component } from '@angular/core';

@Component({
  selector: 'logopages',
  template: '<img class="logo-fila" src="assets/imgs/logo_quenda.png" alt="Quenda Rozaz" />',
})
export class LogopagesComponent {}

@Component({
  selector: 'logopages-blanco',
  template:
    '<img class="logo-blanco" src="assets/imgs/logo_quenda_blanco.png" alt="Quenda Rozaz" />',
})
export class LogopagesBlancoComponent {}

/**
 * The empty `alt` makes screen readers skip this picture.
 */
@Component({
  selector: 'logo-registro',
  template:
    '<div class="logo-quenda"><img src="assets/imgs/logo_quenda_blanco.png" alt="" /></div>',
})
export class LogoRegistroComponent {}

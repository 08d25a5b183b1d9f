import { provideZoneChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { initialize, mdTransitionAnimation } from '@ionic/core/components';
import { AppComponent } from './app/app.component';
import { registroPaginas } from './app/registro-paginas';
import { seGuarda } from './plataforma/almacen';
import { REGISTRO } from './plataforma/paginas';
import { sistemaTelefono } from './plataforma/telefono';

document.documentElement.classList.add('ion-ce');
initialize({
  mode: 'md',
  swipeBackEnabled: false,
  animated: !matchMedia('(prefers-reduced-motion: reduce)').matches,
  // Comes with the app: the page that tells of a lost network is animated too.
  navAnimation: mdTransitionAnimation,
  // An iPhone's keyboard lies over the page. Others make it shorter, as index.html asks.
  scrollPadding: sistemaTelefono() === 'ios',
});

// Nobody lays his own buttons over the app; and a gateway that it shows inside leads back to its address.
if (window === top) empezar();

function empezar(): void {
  if (!seGuarda()) {
    document.getElementById('sin-almacen')!.hidden = false;
    return;
  }
  bootstrapApplication(AppComponent, {
    providers: [
      // Coalesced checks would run after the form controls have read their own state.
      provideZoneChangeDetection(),
      { provide: REGISTRO, useValue: registroPaginas },
    ],
  }).catch((error: unknown) => console.error(error));
}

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
  // Ionic would otherwise load this animation when a page first needs it. Without a network this fails, and
  // an error notice would cover the page for a lost network.
  navAnimation: mdTransitionAnimation,
  // On an iPhone the keyboard covers the end of the page. Ionic adds space there, so that every field can
  // scroll above the keyboard. Other phones make the page shorter (see `interactive-widget` in index.html).
  scrollPadding: sistemaTelefono() === 'ios',
});

// The app never starts in a frame. Another site could show it in one and place its own buttons over it. A
// gateway that the app shows in a frame leads back to the app's address, and must not start a second app
// there.
if (window === top) empezar();

function empezar(): void {
  if (!seGuarda()) {
    document.getElementById('sin-almacen')!.hidden = false;
    return;
  }
  bootstrapApplication(AppComponent, {
    providers: [
      // Event coalescing stays off, so that Angular updates the page right after each event. Ionic copies the
      // validity of a field shortly after the event, and must not copy the old one.
      provideZoneChangeDetection(),
      { provide: REGISTRO, useValue: registroPaginas },
    ],
  }).catch((error: unknown) => console.error(error));
}

import { provideZoneChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { initialize, mdTransitionAnimation } from '@ionic/core/components';
import { AppComponent } from './app/app.component';
import { registroPaginas } from './app/registro-paginas';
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

// A gateway that is shown inside the app leads back to the app's own address: one is enough.
if (!window.frameElement) {
  bootstrapApplication(AppComponent, {
    providers: [
      // Coalesced checks would run after the form controls have read their own state.
      provideZoneChangeDetection(),
      { provide: REGISTRO, useValue: registroPaginas },
    ],
  }).catch((error: unknown) => console.error(error));
}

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
  // Ionic would otherwise load this animation when a page first needs it. The page for a lost network would
  // then have none.
  navAnimation: mdTransitionAnimation,
  // On an iPhone the keyboard covers the page, so Ionic must scroll the field above it. Other phones make the
  // page shorter (see `interactive-widget` in index.html).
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
      // Event coalescing stays off. With it, Ionic would copy the validity of a field before Angular has
      // updated it, and a corrected field would still look wrong.
      provideZoneChangeDetection(),
      { provide: REGISTRO, useValue: registroPaginas },
    ],
  }).catch((error: unknown) => console.error(error));
}

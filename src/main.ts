import { provideZoneChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideIonicAngular } from '@ionic/angular';
import { mdTransitionAnimation } from '@ionic/core/components';
import { AppComponent } from './app/app.component';
import { registroPaginas } from './app/registro-paginas';
import { REGISTRO } from './plataforma/navegacion';

bootstrapApplication(AppComponent, {
  providers: [
    provideZoneChangeDetection({ eventCoalescing: true }),
    // The animation comes with the app: the page that tells of a lost network needs it too.
    provideIonicAngular({
      mode: 'md',
      swipeBackEnabled: false,
      navAnimation: mdTransitionAnimation,
    }),
    { provide: REGISTRO, useValue: registroPaginas },
  ],
}).catch((error: unknown) => console.error(error));

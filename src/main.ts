import { provideZoneChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { initialize } from '@ionic/core/components';
import { AppComponent } from './app/app.component';
import { registroPaginas } from './app/registro-paginas';
import { REGISTRO } from './plataforma/navegacion';

document.documentElement.classList.add('ion-ce');
initialize({ mode: 'md', swipeBackEnabled: false });

bootstrapApplication(AppComponent, {
  providers: [
    // Coalesced checks would run after the form controls have read their own state.
    provideZoneChangeDetection(),
    { provide: REGISTRO, useValue: registroPaginas },
  ],
}).catch((error: unknown) => console.error(error));

import { provideZoneChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideIonicAngular } from '@ionic/angular';
import { AppComponent } from './app/app.component';
import { registroPaginas } from './app/registro-paginas';
import { REGISTRO } from './plataforma/navegacion';

bootstrapApplication(AppComponent, {
  providers: [
    provideZoneChangeDetection({ eventCoalescing: true }),
    provideIonicAngular({ mode: 'md', swipeBackEnabled: false }),
    { provide: REGISTRO, useValue: registroPaginas },
  ],
}).catch((error: unknown) => console.error(error));

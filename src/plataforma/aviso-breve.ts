import { toastController } from '@ionic/core/components';
import { defineCustomElement } from '@ionic/core/components/ion-toast.js';

/** A note that goes away by itself, and leaves whatever window is open as it is. */
export async function mostrarAvisoBreve(
  message: string,
  position: 'top' | 'middle',
): Promise<void> {
  defineCustomElement();
  const aviso = await toastController.create({ message, duration: 5000, position });
  await aviso.present();
}

import { toastController } from '@ionic/core/components';
import { defineCustomElement } from '@ionic/core/components/ion-toast.js';

/** Shows a toast. It disappears by itself and leaves an open modal as it is. */
export async function mostrarAvisoBreve(
  message: string,
  position: 'top' | 'middle',
): Promise<void> {
  defineCustomElement();
  const aviso = await toastController.create({ message, duration: 5000, position });
  await aviso.present();
}

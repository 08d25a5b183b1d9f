import { AppLauncher } from '@capacitor/app-launcher';
import ajustes from 'ajustes';
import { sistemaTelefono } from './telefono';

/** Opens the app's page in the phone's app store. */
export async function abrirTienda(): Promise<void> {
  const url =
    sistemaTelefono() === 'android'
      ? `https://play.google.com/store/apps/details?id=${ajustes.TIENDA_ANDROID}`
      : `https://apps.apple.com/co/app/${ajustes.TIENDA_IOS}`;
  await AppLauncher.openUrl({ url });
}

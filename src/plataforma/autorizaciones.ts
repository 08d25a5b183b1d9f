import { Contacts } from '@capacitor-community/contacts';
import { Camera } from '@capacitor/camera';
import { Device } from '@capacitor/device';
import { Geolocation } from '@capacitor/geolocation';
import { sistemaTelefono } from './telefono';

/**
 * The phone's answer to a permission request: "granted", "denied" (the app can't ask again),
 * "prompt-with-rationale" (refused, but the app may ask again) or another state.
 */
export type Autorizacion = string;

/** Older versions of Android grant the camera only together with the storage. */
const ANDROID_SIN_ALMACENAMIENTO = 13;

/** On an iPhone, a request without `permissions` would also ask for the customer's photos. */
export async function pedirCamara(): Promise<Autorizacion> {
  const version = parseInt((await Device.getInfo()).osVersion, 10);
  const conTodo = sistemaTelefono() === 'android' && version < ANDROID_SIN_ALMACENAMIENTO;
  return (await Camera.requestPermissions(conTodo ? undefined : { permissions: ['camera'] }))
    .camera;
}

/** The customer may allow only an approximate position, and that is enough for the app. */
export async function pedirUbicacion(): Promise<Autorizacion> {
  return (await Geolocation.requestPermissions()).coarseLocation;
}

export async function pedirContactos(): Promise<Autorizacion> {
  return (await Contacts.requestPermissions()).contacts;
}

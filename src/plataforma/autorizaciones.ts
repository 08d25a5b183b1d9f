import { Contacts } from '@capacitor-community/contacts';
import { Camera } from '@capacitor/camera';
import { Device } from '@capacitor/device';
import { Geolocation } from '@capacitor/geolocation';
import { sistemaTelefono } from './telefono';

/**
 * The phone's answer to a request for an authorisation: "granted", "denied"
 * (for good), "prompt-with-rationale" (refused, but it may be asked again) or
 * another state.
 */
export type Autorizacion = string;

/** From this version on, Android lets the camera be asked without the storage. */
const ANDROID_SIN_ALMACENAMIENTO = 13;

/** An iPhone would ask for the customer's photos too. */
export async function pedirCamara(): Promise<Autorizacion> {
  const version = parseInt((await Device.getInfo()).osVersion, 10);
  const conTodo = sistemaTelefono() === 'android' && version < ANDROID_SIN_ALMACENAMIENTO;
  return (await Camera.requestPermissions(conTodo ? undefined : { permissions: ['camera'] }))
    .camera;
}

/** A customer may allow an approximate position only. */
export async function pedirUbicacion(): Promise<Autorizacion> {
  return (await Geolocation.requestPermissions()).coarseLocation;
}

export async function pedirContactos(): Promise<Autorizacion> {
  return (await Contacts.requestPermissions()).contacts;
}

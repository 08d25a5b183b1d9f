import { ContactPayload, Contacts } from '@capacitor-community/contacts';

const ORDEN = new Intl.Collator('es');

export interface Contacto {
  name: string;
  /** The contact's first number, as the phone stores it. */
  number: string;
}

/** Returns the phone's contacts that have a name and a number, sorted by name. */
export async function leerContactos(): Promise<Contacto[]> {
  const { contacts } = await Contacts.getContacts({ projection: { name: true, phones: true } });
  return contacts
    .map((contacto) => ({
      name: nombreDe(contacto),
      number: contacto.phones?.find(({ number }) => number)?.number ?? '',
    }))
    .filter(({ name, number }) => name && number)
    .sort((uno, otro) => ORDEN.compare(uno.name, otro.name));
}

function nombreDe({ name }: ContactPayload): string {
  if (name?.display) return name.display;
  return name?.given ? [name.given, name.family].filter(Boolean).join(' ') : '';
}

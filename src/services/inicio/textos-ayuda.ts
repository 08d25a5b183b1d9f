/*
 * Holds the fixed help texts of three modules and turns one step of a module into the options for
 * a help alert. A module keeps its heading fields and its steps side by side in one object.
 * `pasoDeAyuda` takes the heading out by name, then looks up the step by its key, which also
 * becomes part of the message.
 */
import { OpcionesAyuda } from 'src/services/alerta';

/**
 * The shape that `pasoDeAyuda` expects of what remains in a module without its title, subtitle and
 * icon.
 */
interface Paso {
  descripcion: string;
  /** The file name of a picture. Empty if the step has none. */
  img: string;
}

/** Help texts, shown by `AlertaProvider.ayuda`. */
export const TextosAyuda = {
  bisAcierto: {
    titulo: 'Pasos para jugar',
    subtitulo: 'Bis Acierto',
    icono: 'menu/icono_bis_acierto.png',
    Paso1: {
      descripcion: 'Seleccione las loterias con las que desea realizar la apuesta',
      img: 'bis-acierto/paso1.png',
    },
    Paso2: {
      descripcion: 'Seleccione las cifras con las que desea realizar la apuesta',
      img: 'bis-acierto/paso2.png',
    },
    Paso3: {
      descripcion:
        'Ingrese los cinco números con los que desea realizar la apuesta; se pueden ingresar de manera manual uno a uno o generar cada número (1) o todos (2),  de manera automática. También puede intentar combinando números manuales y/o automáticos  ',
      img: 'bis-acierto/paso3.png',
    },
    Paso4: {
      descripcion: 'Seleccione el valor con el que desea realizar la apuesta ',
      img: 'bis-acierto/paso4.png',
    },
  },
  scannDocument: {
    titulo: '¡Para tener en cuenta!',
    subtitulo: 'Escaneo de cédula de ciudadanía',
    icono: 'icono_escaner.png',
    Recomendacion: {
      descripcion:
        'Debes contar con un dispositivo con cámara con resolución de 5 Megapíxeles o superior, también debes contar con buena intensidad de luz solar o artificial y preferiblemente ubicar el documento sobre una superficie blanca o limpia, sin otros objetos alrededor.',
      img: '',
    },
  },
  registroUsuario: {
    titulo: 'Pasos Registro',
    subtitulo: 'Registro de Usuario',
    icono: 'alerta/icono_popup_informacion.png',
    Paso1: {
      descripcion:
        'Estimado usuario, ingresa tu información personal en cada uno de los campos. Recuerda que la información ingresada no podrá ser modificada una vez finalice el proceso.',
      img: '',
    },
    Paso2: {
      descripcion: 'Ingresa la contraseña con la que seguirás entrando a la aplicación.',
      img: '',
    },
  },
};

/** Returns one step of a help text, such as "Paso1", in the form that `AlertaProvider.ayuda` takes. */
export function pasoDeAyuda(modulo: keyof typeof TextosAyuda, paso: string): OpcionesAyuda {
  // A new heading field must also be named here, or it ends up among the steps.
  const { titulo, subtitulo, icono, ...pasos } = TextosAyuda[modulo];
  // `paso` is a plain string, so the compiler can't check it. An unknown key, such as "Paso3" for
  // `registroUsuario`, gives undefined, and the destructuring then throws a TypeError.
  const { descripcion, img } = (pasos as Record<string, Paso>)[paso];
  // The customer reads the key: "Recomendacion" gives a message that starts with "Recomendacion:
  // Debes contar". Renaming a key therefore changes the visible text.
  return { titulo, subtitulo, icono, mensaje: `${paso}: ${descripcion}`, imagen: img };
}

import ajustes from 'ajustes';

const ESPERA = 90000;

/** The free customer service number. Its non-breaking spaces keep it on one line. */
export const LINEA_GRATUITA = ajustes.LINEA_GRATUITA.replaceAll(' ', '\u00a0');

/** Only `REST.URL` changes: the app sets it once, when it starts. */
export const conexiones = {
  REST: {
    URL: '',
    TIME_OUT: ESPERA,
    URL_WEB: ajustes.REST_URL_WEB,
    URL_APP: ajustes.REST_URL_APP,
  },
  GATEWAY: grupoDePrueba('http://localhost:8081/'),
  MSBA: grupoDePrueba('http://localhost:8082/'),
  MICROSERVICIO_APP_SETTINGS: {
    URL: ajustes.APP_SETTINGS_URL,
    TIME_OUT: ESPERA,
    URL_WEB: ajustes.APP_SETTINGS_URL,
    URL_APP: ajustes.APP_SETTINGS_URL,
    USER: ajustes.APP_SETTINGS_USER,
    PASSWORD: ajustes.APP_SETTINGS_PASSWORD,
  },
  APP: {
    RELEASE: '2.8.4',
    VERSION: '28.1.66',
  },
};

function grupoDePrueba(url: string) {
  return { URL: url, URL_WEB: url, URL_APP: url, TIME_OUT: ESPERA };
}

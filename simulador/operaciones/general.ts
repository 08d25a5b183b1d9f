/** Operations that belong to no single area, such as configured texts, one-time codes and error reports. */
import { tipoDocumento, tiposDocumento } from '../catalogos';
import { departamentos } from '../lugares';
import { conFicha, libre, type Operaciones } from '../operacion';
import { exigir, numero, Rechazo, texto, textoOpcional } from '../peticion';
import { textoNumero } from '../textos';

/**
 * Accepts "12,15" as well as "12, 15". The texts come back in the order in which they were asked
 * for.
 */
const textosPedidos = (identificadores: string) => identificadores.split(/, ?/).map(textoNumero);

/**
 * Handlers wrapped in `libre` use at most the request, and those in `conFicha` use at most the
 * request and the world. None of the handlers here takes a customer, so the one that needs a
 * customer looks it up by phone number.
 */
export const general: Operaciones = {
  '/api/general/consulta-mensajes-parametrizables': libre((peticion) => ({
    listaMensajesParametrizables: textosPedidos(texto(peticion, 'identificadores')),
  })),

  '/api/giros/consulta/consultaMensajes': libre((peticion) => {
    // Optional. When it is empty, the spread below adds nothing and the reply has no link list at
    // all.
    const novedades = textoOpcional(peticion, 'identificacionNovedades');
    return {
      listadoMensajesParametrizable: textosPedidos(texto(peticion, 'identificacion')),
      ...(novedades && { listadoMensajeParametrizableLink: textosPedidos(novedades) }),
    };
  }),

  '/api/general/consulta-informacion-sic': () => {
    // An entry without an icon keeps its empty text, where a path built from it would point to no
    // picture. The link is either the name of a page in the app or an address that starts with
    // `{sitio}`. The parameter `texto` hides the imported function of that name in here.
    const entrada = (texto: string, icono: string, link: string) => ({
      texto,
      icono: icono && `{sitio}/paginas/iconos/${icono}.svg`,
      links: [{ link }],
    });
    return {
      infoUsuario: [
        {
          infoUsuario: [
            entrada('Te llamamos', 'telefono', 'TeLlamamosPage'),
            entrada('PQRS', 'carta', 'GestionPqrsPage'),
            entrada('Agencias', 'lugar', 'AgenciasCiudadesPage'),
          ],
        },
        {
          infoUsuario: [
            entrada('Política de tratamiento de datos', '', '{sitio}/paginas/politica-datos'),
            entrada('Términos y condiciones', '', '{sitio}/paginas/condiciones-dinero-movil'),
            entrada('Derechos de los usuarios', '', '{sitio}/paginas/derechos'),
          ],
        },
      ],
      mensajeSic: { icono: '{sitio}/paginas/iconos/informacion.svg' },
    };
  },

  '/api/general/cantidad-intentos': conFicha((peticion, mundo) => ({
    cantidadIntentosTipoRegistro: mundo.codigosPedidos(
      texto(peticion, 'tipoRegistro'),
      texto(peticion, 'numero'),
    ),
  })),

  '/api/general/generar-codigo': conFicha((peticion, mundo) => {
    exigir(peticion, 'plataforma', 'identificadorFisico');
    // The kind of registration and the number together identify a code. The operations that count
    // and validate codes pass the same pair, so the app has to send both unchanged in each of the
    // three requests. The code itself isn't part of the reply.
    mundo.enviarCodigo(texto(peticion, 'tipoRegistro'), texto(peticion, 'numero'));
    return {};
  }),

  '/api/general/valida-codigo-activacion': conFicha((peticion, mundo) => {
    const tipoRegistro = texto(peticion, 'tipoRegistro');
    const celular = texto(peticion, 'numero');
    const dispositivo = texto(peticion, 'identificadorFisico');
    // The validation comes first, because its result decides whether the device may be added.
    const intentos = mundo.validarCodigo(
      tipoRegistro,
      celular,
      texto(peticion, 'codigoVerificacion'),
    );
    const cliente = mundo.clientePorNumero(celular);
    // A device is added only for the kind "DIS" and a result above zero. `Array.isArray` also
    // covers a number without a customer and a customer whose `dispositivos` isn't a list. In
    // those cases the reply still has the result, but nothing is stored.
    if (intentos > 0 && tipoRegistro === 'DIS' && Array.isArray(cliente?.dispositivos)) {
      cliente.dispositivos.push(dispositivo);
    }
    return { intentos };
  }),

  '/api/general/validar-version': libre(() => ({ versionActualizada: true, mensaje: '' })),

  '/api/general/registrar-error-traza-cliente': libre((peticion) => {
    exigir(peticion, 'numero');
    // The trace is only printed on the console and isn't kept in the world.
    const traza = texto(peticion, 'errorTrazaCliente');
    console.log(`[simulador] ${texto(peticion, 'identificadorErrorTrazaCliente')}: ${traza}`);
    return {};
  }),

  '/api/general/consulta-tipo-doc-id': conFicha((peticion) => {
    const tipo = tipoDocumento(numero(peticion, 'tipoDocumentoId'));
    if (!tipo) throw new Rechazo('No conocemos ese tipo de documento.');
    return { tipoDocumento: { id: tipo.id, codigo: tipo.codigo, nombre: tipo.nombre } };
  }),

  '/api/general/cargar-parametros-te-llamamos': () => ({
    listaTipoDocumento: tiposDocumento.map((tipo) => ({
      ...tipo,
      minValue: String(tipo.minValue),
      maxValue: String(tipo.maxValue),
    })),
    listaDepartamento: departamentos,
  }),

  '/api/general/te-llamamos': (peticion) => {
    // The request for a call is checked for completeness and then dropped: the handler stores
    // nothing and returns an empty reply.
    exigir(peticion, 'nombres', 'apellidos', 'tipoDocumento', 'numeroDocumento');
    exigir(peticion, 'correoElectronico', 'departamento', 'ciudad', 'numeroCelular');
    exigir(peticion, 'tiempoContacto', 'aceptaPoliticaTratamientoDatos');
    return {};
  },
};

/** The chain's legal texts, in the order of both of their lists, each of which writes the titles its own way. */
export const legalPages = [
  page('/data_privacy', 'Política de privacidad', 'Política de Privacidad'),
  {
    ...page('/aviso_privacy', 'Aviso de privacidad', 'Aviso de Privacidad'),
    changeAddressMachine: true,
  },
  page('/derecho_retracto', 'Derecho de retracto', 'Derecho de Retracto'),
  page('/reglamento_tarjetaCirel', 'Reglamento Puntos Norvanta'),
  page('/politica_reversionPago', 'Política de reversión de pago', 'Política de Reversión de pago'),
  page('/info_tdt', 'TDT'),
  page('/comunicacion_cliente', 'Comunicación cliente', 'Comunicación Clientes'),
  page('/facturacion_electronica', 'Facturación electrónica', 'Facturación Electrónica'),
  page('/linea_marcas', 'Líneas de atención a marcas', 'Líneas de Atención a Marcas'),
  page('/comunicacion_proveedores', 'Comunicación proveedores'),
  page('/terminos_marketplace', 'Términos de Marketplace'),
  page('/tyc_generales', 'Términos y condiciones generales', 'Términos y Condiciones General'),
  page(
    '/tyc_promociones',
    'Términos y condiciones de promociones',
    'Términos y Condiciones de Promociones',
  ),
  page('/tyc_vrumo', 'Términos y condiciones Vrumo', 'Términos y Condiciones Vrumo'),
];

interface LegalPage {
  link: string;
  /** The title in the account menu. */
  title: string;
  /** The title in the list of legal information. */
  listTitle: string;
  changeAddressMachine?: boolean;
}

function page(link: string, title: string, listTitle = title): LegalPage {
  return { link, title, listTitle };
}

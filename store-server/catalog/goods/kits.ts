/** What is also sold together: the slugs of the parts by the name of the kit, which stands where its first part does. */
export const kits: Record<string, string[]> = {
  'Combo parrillero para cuatro': [
    'punta-de-anca-x-libra',
    'chorizo-santarrosano-ranchuela-x-5-un',
    'arepa-antioquena-redonda-fogonela-x-10-un',
    'guacamole-huertalia-x-200-g',
    'gaseosa-cola-kolimba-x-1-5-l',
  ],
  'Combo para ver el partido': [
    'cerveza-rubia-paramo-rubio-x-6-latas-de-330-ml',
    'pasabocas-surtidos-para-lonchera-crujiloma-x-12-un',
    'guacamole-huertalia-x-200-g',
  ],
  'Kit escolar': [
    'morral-escolar-cuerovera',
    'resma-de-papel-carta-dona-norva-x-500-hojas',
    'abaco-de-madera-pequelab',
  ],
  'Kit oficina en casa': [
    'computador-portatil-15-6-pulgadas-512-gb-ssd-16-gb-ram-nivoran',
    'impresora-multifuncional-con-tanque-de-tinta-orquilan',
    'teclado-y-mouse-inalambricos-nivoran',
    'resma-de-papel-carta-dona-norva-x-500-hojas',
  ],
};

import type { Pages } from '../types';

/** Where customers find the shops and the answers. */
export const help: Pages = {
  '/nuestras-tiendas': {
    title: 'Nuestras tiendas',
    extras: { 'vtex-store-components-3-x-imageElement--static': 'Siempre hay una cerca' },
    sections: {
      'Antes de venir':
        'Abrimos todos los días; los festivos, desde las 9:00 a. m. En todas las tiendas puedes recoger pedidos de la aplicación, hacer devoluciones y dejar tu bicicleta. Si vienes por un pedido, trae el número y tu documento.',
      Bogotá: [
        'Calle Real: carrera 7 # 41-18, de 7:00 a. m. a 9:00 p. m.',
        'El Nogal: calle 78 # 9-52, de 7:00 a. m. a 10:00 p. m.',
        'Suba Sur: avenida Suba # 115-30, de 7:00 a. m. a 9:00 p. m.',
        'Kennedy: carrera 78K # 36-71 sur, de 6:30 a. m. a 9:00 p. m.',
      ],
      Medellín: [
        'La Ceiba: carrera 43A # 14-95, de 7:00 a. m. a 9:00 p. m.',
        'Laureles: circular 4 # 71-22, de 8:00 a. m. a 9:00 p. m.',
      ],
      Cali: [
        'Río Claro: avenida 6 norte # 23-40, de 7:00 a. m. a 9:00 p. m.',
        'El Samán: calle 5 # 66-15, de 7:30 a. m. a 8:30 p. m.',
      ],
      Barranquilla: ['Las Brisas: carrera 53 # 82-104, de 8:00 a. m. a 9:00 p. m.'],
      Bucaramanga: ['Cañaveral Alto: calle 30 # 25-71, de 8:00 a. m. a 8:30 p. m.'],
      Armenia: ['Los Guaduales: avenida Bolívar # 12 norte-08, de 8:00 a. m. a 8:00 p. m.'],
    },
  },
  '/preguntas-frecuentes': {
    title: 'Preguntas frecuentes',
    asks: true,
    titleClass: 'vtex-render__container-id-banner-preguntas-frecuentes',
    sections: {
      '¿Cuánto se demora mi pedido?':
        'La tienda principal entrega en la franja que escoges al pagar, desde el mismo día. Vrumo entrega en 15 minutos si tu dirección tiene cobertura.',
      '¿Cuánto cuesta el domicilio?':
        'Ves el valor antes de pagar. Depende de tu dirección y del tamaño del pedido.',
      '¿Puedo cambiar un pedido que ya hice?':
        'Puedes cancelarlo desde "Mis pedidos" mientras no lo estemos preparando. Para agregar productos, haz un pedido nuevo.',
      '¿Qué pasa si un producto se agota?':
        'Te proponemos un reemplazo o te devolvemos su valor. Tú eliges la opción antes de pagar.',
      '¿Cómo puedo pagar?': [
        'Con tarjeta de crédito o débito.',
        'Con débito desde tu cuenta de ahorros o corriente.',
        'Con la Tarjeta Cirel.',
        'En efectivo o con datáfono cuando recibes el pedido.',
      ],
      '¿Cuándo me devuelven el dinero?':
        'Lo enviamos al mismo medio de pago en máximo 5 días hábiles. Tu banco puede tardar unos días más en mostrarlo.',
      '¿Cómo recupero mi clave?':
        'Toca "¿Olvidaste tu contraseña?" al iniciar sesión. Te enviamos un código al correo para crear una nueva.',
      '¿Dónde veo mis puntos?':
        'En "Mi cuenta", dentro de Puntos Norvanta. Ahí están también los que vencen pronto.',
      '¿Cómo elimino mi cuenta?':
        'En "Mi cuenta" toca "Eliminar cuenta". Borramos tus datos y pierdes los puntos que tengas.',
    },
  },
  '/preguntas-respuestas-sobre-tdt': {
    title: 'Televisión digital terrestre',
    asks: true,
    sections: {
      '¿Qué es la TDT?':
        'Es la señal gratuita de televisión en formato digital. Tiene mejor imagen, mejor sonido y más canales que la señal análoga.',
      '¿Tengo que pagar por verla?':
        'No. Es televisión abierta: no necesitas un plan ni una conexión a internet.',
      '¿Qué necesito?': [
        'Un televisor con sintonizador DVB-T2, o un decodificador DVB-T2 para tu televisor actual.',
        'Una antena UHF. En muchos barrios basta con una interior.',
        'Vivir en una zona con cobertura.',
      ],
      '¿Cómo sé si mi televisor sirve?':
        'Busca "DVB-T2" en la caja, en el manual o en la etiqueta de atrás. Si solo dice "DVB-T", necesitas un decodificador.',
      '¿Cómo encuentro los canales?':
        'Conecta la antena, abre el menú del televisor, escoge "Antena" o "Aire" e inicia la búsqueda automática. Repítela cada cierto tiempo: pueden aparecer canales nuevos.',
      '¿Dónde pongo la antena?':
        'Cerca de una ventana, lo más alto posible y lejos de otros aparatos. Si la imagen se congela, muévela un poco y busca los canales otra vez.',
      '¿Los televisores de Norvanta sirven?':
        'Sí. Todos los que vendemos traen sintonizador DVB-T2. En la ficha de cada televisor lo encuentras en "Características".',
    },
  },
  '/mifacturaelectronica': {
    title: 'Facturación electrónica',
    sections: {
      'Tu factura llega al correo':
        'Por cada compra en la aplicación te enviamos la factura electrónica al correo de tu cuenta, el mismo día en que entregamos el pedido.',
      'En las tiendas':
        'Dale tu documento al cajero antes de pagar. Si es tu primera factura, también te pide el nombre y el correo; la próxima vez ya los tenemos.',
      'Factura para tu empresa':
        'Escribe el NIT y la razón social en los datos de facturación antes de pagar. Después de emitida, una factura no se puede pasar a otro nombre.',
      'Si no la encuentras': [
        'Revisa la carpeta de correo no deseado.',
        'Búscala por el remitente factura@norvanta.example.',
        'Descárgala en "Mis pedidos", dentro del detalle de la compra.',
      ],
      'Si tiene un error':
        'Escríbenos en los 3 días hábiles siguientes con el número de la factura. Hacemos una nota crédito y te enviamos una nueva.',
      '¿El tiquete de caja sirve?':
        'El tiquete sirve para cambios y garantías. Para descontar impuestos necesitas la factura electrónica.',
      'Si eres proveedor':
        'Envía tus facturas en formato XML a recepcion@norvanta.example, con el número de la orden de compra. Sin ese número no podemos programar el pago.',
    },
  },
  '/contactanos': {
    title: 'Peticiones, quejas y reclamos',
    sections: {
      'Cuéntanos qué pasó':
        'Queremos resolverlo a la primera. Ten a la mano el número del pedido o de la factura y, si el producto llegó mal, una foto.',
      'Cómo hablar con nosotros': [
        'Teléfono en Bogotá: 601 555 0142.',
        'Desde el resto del país: 01 8000 555 014.',
        'Correo: servicio@norvanta.example.',
        'En el punto de servicio de cualquier tienda.',
      ],
      Horario:
        'Te atendemos por teléfono de lunes a sábado de 7:00 a. m. a 9:00 p. m. y los domingos y festivos de 8:00 a. m. a 6:00 p. m.',
      'En cuánto respondemos': [
        'Pedidos en camino: de inmediato.',
        'Productos que faltan o llegaron mal: el mismo día.',
        'Quejas y reclamos: máximo 15 días hábiles.',
      ],
      'Sigue tu caso':
        'Al recibir tu mensaje te damos un número de radicado. Con él puedes preguntar por tu caso en cualquiera de nuestros canales.',
      'Si no quedaste conforme':
        'Pide que el defensor del cliente revise la respuesta en defensor@norvanta.example. También puedes acudir a la Superintendencia de Industria y Comercio.',
      Felicitaciones:
        'Si alguien te atendió muy bien, cuéntanos su nombre y la tienda. Le hacemos llegar tu mensaje.',
    },
  },
};

import type { Pages } from '../types';

/** What customers can ask for: their data, and their money. */
export const rights: Pages = {
  '/politica-de-privacidad': {
    title: 'Política de privacidad',
    sections: {
      'Quién cuida tus datos':
        'Norvanta es responsable de los datos que nos das en las tiendas, en la página y en la aplicación. Los tratamos como lo ordena la Ley 1581 de 2012.',
      'Qué datos guardamos': [
        'Tu nombre, documento, fecha de nacimiento, correo y teléfono.',
        'Las direcciones donde recibes tus pedidos.',
        'Lo que compras y las listas que guardas.',
        'La ubicación de tu celular, solo cuando la autorizas.',
      ],
      'Para qué los usamos':
        'Los usamos para entregar tus pedidos, responderte, darte tus puntos y evitar fraudes. Si lo autorizas, también para enviarte ofertas.',
      'Con quién los compartimos':
        'Los compartimos con quienes nos ayudan a cumplirte: transportadores, bancos y servicios de mensajería. Solo reciben lo que necesitan. No vendemos tus datos.',
      'Cuánto tiempo':
        'Los guardamos mientras tengas tu cuenta y después solo por el tiempo que exige la ley, por ejemplo para las facturas.',
      'Tus derechos': [
        'Saber qué datos tuyos tenemos.',
        'Corregirlos o actualizarlos.',
        'Pedir que los borremos.',
        'Retirar tu autorización para recibir publicidad.',
        'Quejarte ante la Superintendencia de Industria y Comercio.',
      ],
      'Cómo ejercerlos':
        'Escribe a datos@norvanta.example. Respondemos las consultas en máximo 10 días hábiles y los reclamos en máximo 15. También puedes eliminar tu cuenta desde la aplicación.',
    },
  },
  '/aviso-de-privacidad': {
    title: 'Aviso de privacidad',
    sections: {
      'En pocas palabras':
        'Cuando creas una cuenta o haces un pedido, Norvanta guarda tus datos para atenderte. Este aviso es un resumen; la política de privacidad tiene todos los detalles.',
      'Lo que necesitamos':
        'Sin tu nombre, tu teléfono y una dirección no podemos entregarte un pedido. Los demás datos son opcionales, y puedes comprar aunque no los des.',
      'Lo que tú decides': [
        'Si quieres recibir ofertas por correo, mensajes o notificaciones.',
        'Si la aplicación puede ver tu ubicación para encontrar la tienda más cercana.',
        'Si usamos tus compras para recomendarte productos.',
      ],
      'Datos de niños y adolescentes':
        'Nuestras cuentas son para mayores de edad. Si un menor nos dio sus datos, avísanos y los borramos.',
      'Cámaras en las tiendas':
        'Las tiendas tienen cámaras por seguridad. Las grabaciones se borran después de 30 días, a menos que una autoridad las pida.',
      'Habla con nosotros':
        'Para consultar, corregir o borrar tus datos escribe a datos@norvanta.example o llama al 601 555 0142, de lunes a sábado de 8:00 a. m. a 6:00 p. m. Ten a la mano tu documento: así nos aseguramos de entregarte los datos solo a ti.',
    },
  },
  '/derecho-de-retracto': {
    title: 'Derecho de retracto',
    sections: {
      'Cinco días para pensarlo':
        'Si compraste en la aplicación, en la página o por teléfono, puedes arrepentirte sin dar explicaciones. Tienes 5 días hábiles desde que recibes el producto.',
      'Cómo se hace': [
        'Abre el pedido en "Mis pedidos" o llama al 601 555 0142.',
        'Dinos qué producto quieres devolver.',
        'Llévalo a cualquier tienda o pide que lo recojamos.',
        'Te devolvemos el dinero en máximo 15 días calendario.',
      ],
      'Cómo debe estar el producto':
        'Debe estar sin usar, con sus etiquetas, empaques, manuales y accesorios. Puedes abrir la caja para revisarlo.',
      'Quién paga el envío':
        'Llevarlo a una tienda no cuesta nada. Si lo recogemos en tu casa, el transporte va por tu cuenta y te decimos el valor antes.',
      'Productos sin retracto': [
        'Alimentos y otros productos que se dañan pronto.',
        'Productos de uso personal, como ropa interior y cosméticos.',
        'Lo que se hizo o se cortó a tu medida.',
        'Servicios que ya empezaron con tu aprobación.',
      ],
      'No es lo mismo que la garantía':
        'Si el producto llegó dañado o dejó de funcionar, no necesitas el retracto: tienes garantía, y el transporte lo pagamos nosotros.',
    },
  },
  '/politica-de-reversion': {
    title: 'Política de reversión de pago',
    sections: {
      'Qué es':
        'Es el derecho a que tu banco te devuelva un pago que hiciste por internet con tarjeta de crédito, tarjeta débito u otro medio electrónico.',
      'Cuándo puedes pedirla': [
        'Fuiste víctima de un fraude.',
        'Te cobraron algo que no compraste.',
        'El producto nunca llegó.',
        'Te llegó un producto distinto al que pediste.',
        'El producto llegó defectuoso.',
      ],
      'Qué debes hacer':
        'Tienes 5 días hábiles desde que te diste cuenta o desde que debías recibir el producto. En ese tiempo preséntanos tu queja y avísale también a tu banco.',
      'Qué nos debes contar': [
        'El número del pedido y el valor que quieres recuperar.',
        'La razón de la reversión.',
        'Los últimos cuatro dígitos de la tarjeta. Nunca nos envíes el número completo.',
      ],
      'Qué pasa después':
        'El banco y las redes de pago tienen 15 días hábiles para hacer la reversión. Si ya recibiste el producto, acordamos contigo cómo recogerlo sin costo.',
      'Antes de pedirla':
        'Muchas veces lo resolvemos más rápido. Escribe a servicio@norvanta.example y te respondemos en un día hábil.',
    },
  },
};

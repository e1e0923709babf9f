import type { Pages } from '../types';

/** What the chain has to tell its customers, its suppliers and the brands that it sells. */
export const notices: Pages = {
  '/comunicacion-a-clientes': {
    title: 'Comunicación a clientes',
    sections: {
      'Cuidado con los mensajes falsos':
        'Hay personas que usan el nombre de Norvanta para pedir datos o dinero por mensajes y redes sociales. Queremos que compres con tranquilidad.',
      'Norvanta nunca te pide': [
        'La clave de tu cuenta ni los códigos que te llegan al correo.',
        'El número completo de tu tarjeta por teléfono o por mensaje.',
        'Un pago para entregarte un premio.',
        'Instalar programas para "desbloquear" un bono.',
      ],
      'Cómo reconocernos':
        'Nuestros premios y sorteos están siempre en la aplicación, en la sección Puntos Norvanta. Si allí no aparece, no es nuestro.',
      'Si ya diste tus datos': [
        'Cambia tu clave en la aplicación.',
        'Llama a tu banco y bloquea la tarjeta.',
        'Avísanos al 601 555 0142 para cuidar tu cuenta y tus puntos.',
      ],
      'Ayúdanos a frenarlos':
        'Envíanos una captura del mensaje a seguridad@norvanta.example. Con ella pedimos cerrar la página o el perfil falso.',
      'Retiro de productos':
        'Cuando un fabricante retira un producto, lo publicamos aquí y escribimos a quienes lo compraron. Hoy no hay ningún retiro vigente.',
    },
  },
  '/comunicacion-a-proveedores': {
    title: 'Apreciado proveedor:',
    textClass: 'vtex-flex-layout-0-x-flexCol--conoce-mas-informacion-legal',
    sections: {
      'Así trabajamos contigo':
        'Gracias por hacer parte de Norvanta. Estas son las reglas que seguimos con todos los proveedores, grandes y pequeños.',
      'Canales oficiales':
        'Las órdenes de compra salen únicamente del portal de proveedores. No aceptes pedidos que lleguen por mensajes o desde correos que no terminen en norvanta.example.',
      'Entregas en bodega': [
        'Pide tu cita con 48 horas de anticipación.',
        'Lleva la orden de compra y la remisión.',
        'Los alimentos deben tener al menos dos terceras partes de su vida útil.',
        'Descargar no tiene costo para ti.',
      ],
      'Facturas y pagos':
        'Envía la factura electrónica a recepcion@norvanta.example. Pagamos en 30 días a las micro, pequeñas y medianas empresas, y en la fecha acordada a las demás.',
      'Sin regalos':
        'Nuestros compradores no reciben regalos, viajes ni invitaciones. Si alguien te pide algo a cambio de un pedido, cuéntanos.',
      'Línea ética':
        'Escribe a etica@norvanta.example o llama al 601 555 0177. Puedes hacerlo sin decir tu nombre, y nadie tomará represalias.',
    },
  },
  '/lineas-atencion-marcas': {
    title: 'Líneas de atención a marcas',
    sections: {
      'Ayuda directa del fabricante':
        'Para instalar, reparar o hacer valer la garantía de un electrodoméstico, lo más rápido es llamar a su marca. Ten a la mano la factura y el número de serie.',
      'Neveras, lavadoras y estufas': ['Orquilán: 601 555 0110', 'Hogarix: 601 555 0111'],
      'Televisores y audio': ['Lumivento: 601 555 0120', 'Voltandina: 601 555 0121'],
      'Celulares y computadores': ['Orbitela: 601 555 0130', 'Nivorán: 602 555 0131'],
      'Pequeños electrodomésticos': ['Batiluna: 604 555 0140', 'Hogarix: 601 555 0111'],
      'Horario de las líneas':
        'La mayoría atiende de lunes a viernes de 8:00 a. m. a 6:00 p. m. y los sábados hasta el mediodía.',
      'Si la marca no responde':
        'Norvanta también responde por la garantía de lo que vende. Lleva el producto a una tienda o llámanos al 601 555 0142: nosotros hablamos con el fabricante.',
      'Qué cubre la garantía':
        'Cubre los defectos de fábrica durante el tiempo que dice la caja, mínimo un año para productos nuevos. No cubre golpes, humedad ni daños por sobrecargas.',
      'Mientras lo reparan':
        'La reparación tarda máximo 30 días hábiles. Si pasa de ese tiempo, puedes pedir un producto igual o la devolución del dinero.',
    },
  },
};

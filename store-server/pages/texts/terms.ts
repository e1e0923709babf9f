import type { Pages } from '../types';

/** The terms on which the shop sells. */
export const terms: Pages = {
  '/terminos-y-condiciones': {
    title: 'Términos y condiciones',
    sections: {
      'Quiénes somos':
        'Norvanta vende mercado, productos de aseo, tecnología y artículos para el hogar en sus tiendas, en su página y en esta aplicación. Cuando compras aquí aceptas estos términos.',
      'Tu cuenta':
        'Para comprar necesitas ser mayor de edad y registrarte con tu correo. Cuida tu clave y tus códigos: nadie de Norvanta te los va a pedir por teléfono.',
      Precios:
        'Los precios están en pesos colombianos e incluyen impuestos. Pueden cambiar entre una ciudad y otra. Pagas el precio que ves cuando confirmas el pedido.',
      Disponibilidad:
        'Preparamos tu pedido con lo que hay en la tienda más cercana. Si un producto se agota, te proponemos un reemplazo o te devolvemos su valor; tú eliges al pagar.',
      'Productos por peso':
        'Las frutas, las verduras y las carnes pueden pesar un poco más o menos de lo que pediste. Te cobramos el peso real, y nunca más de un 10 % por encima del valor estimado.',
      Entregas:
        'Llevamos el pedido a la dirección y en la franja que escogiste. Alguien mayor de edad debe recibirlo. Si no encontramos a nadie, te llamamos y acordamos una nueva entrega.',
      'Cambios y garantías':
        'Tienes los derechos que te da el Estatuto del Consumidor. Guarda la factura: con ella atendemos más rápido cualquier cambio.',
      'Cambios a estos términos':
        'Publicamos aquí cada nueva versión. A un pedido se le aplican los términos del día en que lo hiciste.',
    },
  },
  '/terminos-condiciones-vrumo': {
    title: 'Términos y condiciones de Vrumo',
    sections: {
      'Qué es Vrumo':
        'Vrumo es la tienda exprés de Norvanta. Tiene una selección de productos de cada día que salen de una tienda cercana a tu casa.',
      'Entrega en 15 minutos':
        'El tiempo cuenta desde que el pago queda aprobado. La lluvia fuerte, el tráfico o un cierre de vías pueden alargarlo; en ese caso te avisamos en la aplicación.',
      'Dónde llegamos':
        'Llegamos a las direcciones que están dentro de la zona de cobertura. Cuando escribes la tuya, la aplicación te dice si Vrumo está disponible.',
      Horario:
        'Recibimos pedidos todos los días de 8:00 a. m. a 9:00 p. m. Fuera de ese horario puedes comprar en la tienda principal y programar la entrega.',
      'Precios y promociones':
        'Los precios de Vrumo pueden ser distintos a los de la tienda principal. Los cupones y las promociones sirven en Vrumo solo cuando sus condiciones lo dicen.',
      'Productos agotados':
        'Como el pedido se prepara en minutos, no hacemos reemplazos. Si algo falta, te devolvemos su valor al mismo medio de pago.',
      'Tabaco y licor':
        'Solo los entregamos a mayores de edad. El domiciliario te pide el documento; sin él, esos productos regresan a la tienda y te devolvemos su valor.',
      'Si algo sale mal':
        'Escríbenos desde el detalle del pedido en las siguientes 24 horas. Una foto del producto nos ayuda a responderte el mismo día.',
    },
  },
  '/terminos-y-condiciones-marketplace': {
    title: 'Términos de Marketplace',
    sections: {
      'Qué es Marketplace':
        'Además de lo que vende Norvanta, aquí encuentras productos de otros comercios. En cada producto dice quién lo vende y quién lo entrega.',
      'Quién responde':
        'El vendedor responde por la calidad, la garantía y la entrega de sus productos. Norvanta recibe tu pago, te ayuda a hablar con el vendedor y hace seguimiento a tu caso.',
      'Pagos y factura':
        'Haces un solo pago, aunque compres a varios vendedores. Cada uno te envía su propia factura al correo de tu cuenta.',
      Entregas:
        'Cada vendedor tiene sus tiempos. Por eso un pedido con productos de varios vendedores puede llegar en días distintos, y cada envío puede tener su propio costo.',
      'Cambios y devoluciones': [
        'Pídelos en "Mis pedidos", sobre el producto que quieres devolver.',
        'Entrégalo completo, con sus empaques y accesorios.',
        'El vendedor te responde en máximo 5 días hábiles.',
        'Cuando recibe el producto, te devolvemos el dinero al mismo medio de pago.',
      ],
      'Si el vendedor no responde':
        'Escríbenos. Si en 5 días hábiles no tienes una solución, Norvanta revisa el caso y puede devolverte el dinero.',
      'Reglas para vendedores':
        'Los vendedores deben estar registrados en Colombia, vender productos originales y cumplir lo que anuncian. Retiramos a quienes no lo hacen.',
    },
  },
  '/terminos-y-condiciones-de-promociones': {
    title: 'Términos y condiciones de promociones',
    extras: {
      'vtex-rich-text-0-x-headingLevel3--nt-rich-text-content': 'Promociones del mes',
      'om-view-content-helper': 'Recibe las ofertas en tu correo',
    },
    sections: {
      'Reglas de todas las promociones': [
        'Valen en las fechas que anuncia cada una o hasta agotar existencias.',
        'Son para compras de hogares: máximo 12 unidades del mismo producto por cliente al día.',
        'No se suman entre sí. Si un producto tiene dos, aplicamos la que más te conviene.',
        'No se cambian por dinero.',
      ],
      'Miércoles de plaza':
        'Hasta 25 % de descuento en frutas y verduras seleccionadas, cada miércoles, en todas las tiendas y en la aplicación. No aplica para productos ya empacados.',
      'Lleva 3 y paga 2':
        'El producto de menor precio sale gratis. Los tres deben ser de la misma marca y estar marcados con la promoción.',
      'Fin de semana de tecnología':
        'Hasta 30 % de descuento en televisores, celulares y audio, de viernes a domingo. Mínimo 50 unidades disponibles de cada referencia en todo el país.',
      'Precios con Tarjeta Cirel':
        'Son para pagos hechos por completo con la tarjeta. Si pagas una parte con otro medio, se cobra el precio normal.',
      Cupones:
        'Cada cupón sirve una vez y por cuenta. Si cancelas el pedido antes de que lo preparemos, el cupón vuelve a quedar disponible.',
      Devoluciones:
        'Si devuelves un producto en promoción, te reintegramos lo que pagaste por él. En las promociones de varios productos debes devolverlos todos.',
    },
  },
  '/reglamento-tarjeta-cirel': {
    title: 'Reglamento Puntos Norvanta',
    sections: {
      'Quién participa':
        'Puede participar cualquier persona mayor de edad que viva en Colombia y se inscriba gratis en la aplicación, en la página o en una tienda.',
      'Cómo ganas puntos':
        'Ganas 1 punto por cada $100 en compras. Con la Tarjeta Cirel ganas el doble. Los puntos aparecen en tu cuenta a más tardar 3 días después de la compra.',
      'Qué no suma puntos': [
        'Cigarrillos y fórmulas infantiles.',
        'Recargas, giros y pago de servicios públicos.',
        'Tarjetas de regalo.',
        'El valor de los domicilios.',
      ],
      'Cómo los usas':
        'Desde 500 puntos puedes cambiarlos por descuentos en tus compras o por beneficios con nuestros aliados. Un punto vale $7.',
      'Cuánto duran':
        'Los puntos vencen 12 meses después de ganarlos. En tu cuenta ves cuántos están por vencer.',
      'Si devuelves una compra':
        'Descontamos los puntos que ganaste con ella y te devolvemos los que usaste.',
      'Cuida tu cuenta':
        'Los puntos son personales y no se venden ni se transfieren. Si ves un movimiento que no reconoces, avísanos para bloquear la cuenta.',
      'Cambios al programa':
        'Si cambia el valor de los puntos o la forma de ganarlos, te avisamos al correo con 30 días de anticipación.',
    },
  },
  '/tarjeta-cirel/que-es': {
    title: 'Únete a Puntos Norvanta',
    sections: {
      'Qué es':
        'Es el programa que agradece cada compra. Acumulas puntos, los usas como parte de pago y participas en eventos y sorteos.',
      'Cómo te unes':
        'Inscríbete gratis en cualquier caja con tu documento de identidad, o completa tus datos en la aplicación.',
      'Tu tarjeta':
        'La llevas en el celular: abre Mi cuenta en la aplicación y muestra el código en la caja.',
    },
  },
  '/politica-de-venta-productos-nocivos': {
    title: 'Política de venta de productos nocivos',
    sections: {
      'Solo para mayores de edad':
        'No vendemos bebidas alcohólicas, cigarrillos ni vapeadores a menores de 18 años. En la aplicación te pedimos la fecha de nacimiento antes de agregarlos al carrito.',
      'En la entrega':
        'Quien recibe debe mostrar su cédula. Si no hay un mayor de edad, el domiciliario regresa con esos productos y te devolvemos su valor. El resto del pedido sí se entrega.',
      'Bebidas alcohólicas':
        'El exceso de alcohol es perjudicial para la salud. Prohíbese el expendio de bebidas embriagantes a menores de edad.',
      'Tabaco y vapeadores':
        'Fumar causa cáncer, infartos y enfermedades de los pulmones. No les hacemos promociones ni dan puntos.',
      'Ley seca':
        'Cuando la alcaldía decreta ley seca, la venta de licor se suspende en las tiendas y en la aplicación de esa ciudad durante las horas del decreto.',
      'Productos de uso delicado': [
        'Pegantes industriales y disolventes: solo para mayores de edad, máximo 2 unidades.',
        'Insecticidas y raticidas: viajan separados de los alimentos.',
        'Cuchillos y herramientas de corte: se entregan sellados y a un adulto.',
      ],
      'Cuéntanos si algo no está bien':
        'Si viste una venta a un menor de edad en una de nuestras tiendas, escríbenos a servicio@norvanta.example. Tu nombre queda en reserva.',
    },
  },
};

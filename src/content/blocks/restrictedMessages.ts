const messages = {
  liquor:
    'El exceso de alcohol es perjudicial para la salud. Prohíbase el expendio de bebidas embriagantes a menores de edad.',
  cigarettes:
    'Fumar es perjudicial para la salud. Prohíbase la venta de cigarrillos, tabaco y vapeadores a menores de edad.',
  energyDrinks:
    'Contenido elevado en cafeína. No recomendado para menores de 14 años, mujeres embarazadas ni personas sensibles a la cafeína.',
};

const notices = (more = '') => {
  const notice = (message: string) => ({ message: message + more, showRestriction: true });
  return {
    liquor: notice(messages.liquor),
    cigarettes: notice(messages.cigarettes),
    energyDrinks: notice(messages.energyDrinks),
  };
};

/** The notices above lists of goods that not everybody may buy. */
export const restrictedMessages = notices();

/** The notices on the pages of such goods, where the name of the policy leads to it. */
export const restrictedProductMessages = notices(
  ' Conoce nuestra Política de Venta de Productos Nocivos.',
);

/** The notices in the cart, and which of its goods only who has confirmed their age may pay. */
export const restrictedCartMessages = {
  message:
    'Llevas productos para mayores de 18 años. Lee la Política de Venta de Productos Nocivos.',
  restrictedCategories: {
    cigarettes: { showRestriction: true, value: 'Cigarrillos y Vaporizadores' },
    liquor: { showRestriction: true, value: 'Licores' },
  },
};

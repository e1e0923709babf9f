const notice = (message: string) => ({ message, showRestriction: true });

/** What stands beside goods that not everybody may buy. */
export const restrictedMessages = {
  liquor: notice(
    'El exceso de alcohol es perjudicial para la salud. Prohíbase el expendio de bebidas embriagantes a menores de edad.',
  ),
  cigarettes: notice(
    'Fumar es perjudicial para la salud. Prohíbase la venta de cigarrillos, tabaco y vapeadores a menores de edad.',
  ),
  energyDrinks: notice(
    'Contenido elevado en cafeína. No recomendado para menores de 14 años, mujeres embarazadas ni personas sensibles a la cafeína.',
  ),
};

import { slugOf } from '../catalog/slugOf';

/** What people say around that which they mean. */
const small = new Set(
  `a ahora al algo alguna alguno algun ayuda ayudame busco buenas buenos buscando comprar con cosas cual cuales
  dame de del dia dias el en es esa ese eso esta estan este esto estoy favor gracias gustaria hay hola la las lo
  los mas me mi mis muestrame muy necesito no nua o para pero por prefiero puedes que quiero quisiera se ser si sin
  sobre son su tal tardes te tener tengo tiene tienen tienes todo tu un una unas unos ver y ya`.split(
    /\s+/,
  ),
);

/** What a text is about: its words without accents and endings, so that they begin both the one and the many. */
export const wordsOf = (text: string): string[] =>
  slugOf(text)
    .split('-')
    .filter((word) => word && !small.has(word))
    .map((word) => (word.length > 3 ? word.replace(/e?s$/, '') : word));

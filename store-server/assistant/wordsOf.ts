import { slugOf } from '../catalog/slugOf';

/** Words that say nothing about what somebody looks for. */
const small = new Set(
  `a ahora al algo alguna alguno algun ano anos ayuda ayudame busco buenas buenos buscando comprar con cosas cual cuales
  dame de del dia dias el en es esa ese eso esta estan este esto estoy favor gracias gustaria hacer hay hola la las lo
  los mas me mi mis muestrame muy necesito no nua o para pero persona personas por prefiero puedes que quiero quisiera se ser si sin
  sobre son su tal tardes te tener tengo tiene tienen tienes todo tu un una unas unos ver y ya`.split(
    /\s+/,
  ),
);

/** The words that a text is about, without accents and endings, so that singular and plural are the same. */
export const wordsOf = (text: string): string[] =>
  slugOf(text)
    .split('-')
    .filter((word) => word && !small.has(word))
    .map((word) => (word.length > 3 ? word.replace(/e?s$/, '') : word));

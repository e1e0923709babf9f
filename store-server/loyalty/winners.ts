import { hash } from '../catalog/hash';
import type { Answer, Call } from '../http/types';
import { drawPdf } from './drawPdf';

const base = '/ganadores';

/** The address of the page with the winners of a prize. */
export const winnersAddress = (prize: string, { url }: Call): string =>
  `${url.origin}${base}/${prize}.pdf`;

const names = ['Luz Marina', 'Andrés Felipe', 'Yolanda', 'Jhon Jairo', 'María José', 'Ángela'];
const surnames = ['Muñoz', 'Peña', 'Rincón', 'Ortiz', 'Cañón', 'Gómez', 'Ibáñez'];
const cities = ['Bogotá', 'Medellín', 'Cali', 'Barranquilla', 'Ibagué'];

function answerWinners({ params }: Call): Answer {
  const pick = (list: string[], key: string) => list[hash(params.prize + key) % list.length]!;
  const winners = Array.from({ length: 12 }, (_, index) => {
    const number = String(1000 + (hash(`${params.prize}${index}`) % 9000));
    const name = `${pick(names, `n${index}`)} ${pick(surnames, `s${index}`)}`;
    return `${index + 1}.  ${name}  ·  ${pick(cities, `c${index}`)}  ·  cédula terminada en ${number}`;
  });
  return {
    headers: { 'Content-Type': 'application/pdf' },
    body: drawPdf('Ganadores', ['Puntos Norvanta felicita a:', '', ...winners]),
  };
}

export const winnersRoutes = { [`GET ${base}/:prize.pdf`]: answerWinners };

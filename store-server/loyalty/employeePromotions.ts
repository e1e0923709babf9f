import { colombianDay } from '../courier/colombianTime';
import { nowIn } from '../courier/followOrder';
import { mustBeSignedIn } from '../customers/signedIn';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import { pictureAddress } from '../platform/pictureAddress';
import { presentGoods, type Target } from './promotedGoods';

interface Promotion {
  title: string;
  text: string;
  picture: string;
  category: string;
  /** On the web, in shops, or both. */
  channel: '1' | '2' | '3';
  target: Target;
  isEndless?: boolean;
}

const promotion = (
  title: string,
  text: string,
  [picture, category]: [string, string],
  channel: Promotion['channel'],
  target: Target = 'product',
): Promotion => ({ title, text, picture, category, channel, target });

const promotions: Promotion[] = [
  promotion(
    '15 % en tu mercado',
    'En todo lo que comes en casa.',
    ['campana-despensa', 'despensa'],
    '3',
    'list',
  ),
  promotion(
    '20 % en aseo',
    'Para la casa y la ropa.',
    ['campana-aseo', 'aseo-del-hogar'],
    '2',
    'nowhere',
  ),
  promotion(
    '10 % en portátiles',
    'Para estudiar o trabajar.',
    ['campana-portatil-estudio', 'computadores'],
    '1',
  ),
  promotion(
    '12 % en cocina',
    'Ollas, estufas y hornos.',
    ['campana-electrohogar', 'electro-hogar'],
    '3',
  ),
  promotion(
    '18 % en imagen y sonido',
    'Hasta agotar existencias.',
    ['campana-tecnologia', 'tv-audio-y-video'],
    '1',
    'list',
  ),
  promotion(
    'Arroz a precio de costo',
    'Hasta diez libras por mes.',
    ['campana-despensa', 'arroces-empacados-y-granel'],
    '2',
    'nowhere',
  ),
  {
    ...promotion(
      '5 % siempre',
      'En todas tus compras.',
      ['campana-portatil-casa', 'supermercado'],
      '3',
      'list',
    ),
    isEndless: true,
  },
  promotion(
    '25 % en uniformes',
    'Camisetas y zapatos cómodos.',
    ['campana-portatil-trabajo', 'moda'],
    '1',
  ),
];

const terms =
  'Solo para empleados con contrato vigente. El descuento es personal: quien presta su código lo pierde.';

/** The id of the promotion that the employee's code itself stands for. It comes before the others. */
const codeId = 300;

function mustBeEmployee(call: Call) {
  if (!mustBeSignedIn(call).employeeCode) throw new Refusal(403, 'Solo para empleados');
}

export function presentEmployeePromotions(call: Call) {
  mustBeEmployee(call);
  const now = nowIn(call.store).getTime();
  return promotions.map(({ title, text, picture, channel, isEndless }, index) => ({
    id: codeId + 1 + index,
    url_imagen: pictureAddress(picture, call.url.origin),
    titulo: title,
    descripcion: text,
    tipo_canal: channel,
    fecha_fin: isEndless
      ? undefined
      : `${colombianDay(new Date(now + (index + 5) * 24 * 3_600_000))} 23:59:59`,
    termino: terms,
  }));
}

export function presentEmployeeBanner(call: Call) {
  mustBeEmployee(call);
  return [{ imagen_app2: pictureAddress('solo-para-nosotros', call.url.origin) }];
}

export function presentCodePromotion(call: Call) {
  mustBeEmployee(call);
  return [
    {
      id: codeId,
      titulo: 'Tu descuento de cada mes',
      descripcion: 'Muestra este código en la caja y ahorra en tus productos de supermercado.',
      tipo_canal: '2',
      termino: terms,
    },
  ];
}

export function presentPromotedGoods(call: Call) {
  mustBeEmployee(call);
  const id = Number(call.params.id);
  const ofCode = { category: 'despensa', target: 'nowhere' } as const;
  const { category, target } = promotions[id - codeId - 1] ?? ofCode;
  const goods = presentGoods(call, category, target);
  return [{ data: goods.map(({ text, ...good }) => ({ ...good, copy_adicional: text })) }];
}

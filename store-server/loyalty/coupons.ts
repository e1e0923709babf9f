import { writtenDay } from '../courier/colombianTime';
import { nowIn } from '../courier/followOrder';
import { mustBeMember } from '../customers/signedIn';
import type { Call } from '../http/types';
import { pictureAddress } from '../platform/pictureAddress';
import { presentGoods, type Target } from './promotedGoods';

type Channels = 'both' | 'shop' | 'online' | 'phone';

const channels: Record<Channels, string[]> = {
  both: ['Tienda física', 'App y Web'],
  shop: ['Tienda física'],
  online: ['App y Web'],
  // A channel that the app doesn't know.
  phone: ['Telefónico'],
};

const coupons: [title: string, category: string, where: Channels, target?: Target | 'no goods'][] =
  [
    ['20 % en frutas y verduras', 'frutas-y-verduras', 'both', 'list'],
    ['15 % en carnes', 'carnes-de-res-y-otras', 'shop', 'nowhere'],
    ['$5.000 menos en aseo del hogar', 'aseo-del-hogar', 'online'],
    ['2 por 1 en café', 'cafe-chocolate-y-aromaticas', 'both'],
    ['10 % en todo tu mercado del miércoles', 'supermercado', 'shop', 'no goods'],
    ['25 % en lácteos', 'lacteos', 'online', 'list'],
    ['Lleva 3 y paga 2 en pañales', 'mundo-del-bebe', 'both'],
    ['30 % en vinos', 'vinos', 'shop', 'nowhere'],
    ['12 % en despensa', 'despensa', 'online', 'list'],
    ['$20.000 menos en electrodomésticos pequeños', 'electro-hogar', 'both'],
    ['15 % en droguería', 'medicamentos', 'online'],
    ['Pan caliente gratis con tu mercado', 'panaderia', 'shop', 'no goods'],
    ['20 % en juguetes', 'jugueteria', 'both', 'list'],
    ['Domicilio gratis cuando pides por teléfono', 'supermercado', 'phone', 'no goods'],
  ];

const terms = [
  'Un uso por cliente. No se acumula con otras promociones ni con descuentos de empleados.',
  'Aplica para compras a nombre del titular de la cuenta, hasta agotar existencias.',
  'Si devuelves los productos te reintegramos lo que pagaste, sin el descuento.',
].join('\n\n');

/** What the chain gives a member cheaper than others. */
export function presentCoupons(call: Call) {
  mustBeMember(call);
  const now = nowIn(call.store).getTime();
  return coupons.map(([title, category, where, target = 'product'], index) => ({
    id: 9100 + index,
    url_imagen: pictureAddress(category, call.url.origin),
    titulos: title,
    subtitulo: index % 2 ? 'Máximo 6 unidades por compra' : 'Por compras desde $50.000',
    canales: channels[where],
    validoHasta: `Válido hasta el ${writtenDay(new Date(now + (index + 3) * 24 * 3_600_000))}`,
    terminos: terms,
    productos:
      target === 'no goods'
        ? []
        : presentGoods(call, category, target).map(({ text, ...good }) => ({
            ...good,
            copy: text,
          })),
  }));
}

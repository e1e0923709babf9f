import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { readResult } from '../session/readResult';
import { allCookies } from '../session/shopperCookies';
import { userServiceFetch } from '../token/userServiceFetch';
import { inShops, joinChannels, online, type Promotion, type PromotionProduct } from './Promotion';

interface MemberCoupon {
  id: string | number;
  url_imagen?: string;
  titulos: string;
  subtitulo: string;
  canales?: string[];
  /** A whole sentence. */
  validoHasta: string;
  productos?: PromotionProduct[];
  terminos?: string;
}

const couponsShape: Shape<MemberCoupon[]> = [
  {
    url_imagen: 'text',
    titulos: 'text',
    subtitulo: 'text',
    canales: ['text'],
    validoHasta: 'text',
    productos: [{ img_plu: 'text', nombre_categoria: 'text', copy: 'text', categoria: 'text' }],
    terminos: 'text',
  },
];

/** What the chain gives this member cheaper than others. */
export const fetchCoupons = async (hooks: CompiledHooks): Promise<Reply<Promotion[]>> =>
  readPart(
    readResult<MemberCoupon[]>(
      await userServiceFetch(hooks, 'coupons', { body: {}, cookies: allCookies }),
      [],
    ),
    (coupons) => ofShape(couponsShape, coupons)?.map(normalizeCoupon),
  );

function normalizeCoupon(coupon: MemberCoupon): Promotion {
  const { id, url_imagen } = coupon;
  const canales = coupon.canales ?? [];
  return {
    id,
    url_imagen,
    titulo: coupon.titulos,
    descripcion: coupon.subtitulo,
    tipo_canal: describeChannels(canales),
    fecha_fin: coupon.validoHasta,
    termino: coupon.terminos,
    canales,
    productos: coupon.productos ?? [],
  };
}

function describeChannels(channels: string[]): string {
  if (!channels.includes(online)) return channels.includes(inShops) ? inShops : '';
  return channels.includes(inShops) ? joinChannels(channels) : 'Web y App';
}

import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { inShops, joinChannels, online, type Promotion } from './Promotion';

/** A promotion for employees as the service tells it. */
export interface RawPromotion {
  id: string | number;
  url_imagen?: string;
  titulo: string;
  descripcion: string;
  tipo_canal: string;
  /** Such as "2025-03-31 23:59:59". Some have no end. */
  fecha_fin?: string;
  termino?: string;
}

const channelsOf: Record<string, string[]> = { 1: [online], 2: [inShops] };

const promotionsShape: Shape<RawPromotion[]> = [
  {
    url_imagen: 'text',
    titulo: 'text',
    descripcion: 'text',
    tipo_canal: 'text',
    fecha_fin: 'text',
    termino: 'text',
  },
];

/** Nothing for an answer of another form. */
export const normalizePromotions = (raw: RawPromotion[] = []): Promotion[] | undefined =>
  ofShape(promotionsShape, raw)?.map(
    ({ id, url_imagen, titulo, descripcion, tipo_canal, fecha_fin, termino }) => {
      const canales = channelsOf[tipo_canal] ?? [online, inShops];
      return {
        id,
        url_imagen,
        titulo,
        descripcion,
        tipo_canal: joinChannels(canales),
        fecha_fin: (fecha_fin ?? '').split(' ')[0]!.replaceAll('-', '/'),
        termino,
        canales,
      };
    },
  );

export interface PromotionProduct {
  id: string | number;
  img_plu?: string;
  nombre_categoria: string;
  /** Tells it from the other products of its category. */
  copy: string;
  /** Where the web store has the product, or the collection that it is from. */
  categoria?: string;
}

/** What some customers get cheaper: a member's coupon, or a promotion for those who work for the chain. */
export interface Promotion {
  id: string | number;
  url_imagen?: string;
  titulo: string;
  descripcion: string;
  /** `canales` as customers read them. */
  tipo_canal: string;
  fecha_fin: string;
  termino?: string;
  /** The channels in which it can be redeemed. */
  canales: string[];
  /** Only coupons come with their products. */
  productos?: PromotionProduct[];
}

export const inShops = 'Tienda física';
export const online = 'App y Web';

export const joinChannels = (channels: string[]) => channels.join('  |  ');

import { plpBenefits } from '@/state/machines/cmsManager/content/benefits';

import type { Section } from '../Section';

const header = (props: object) => ({
  componentName: 'header-custom',
  props: { style: 'header-plp', iconNameLeft: 'BackIcon', iconLeftLogicGoBack: true, ...props },
});

const slider = (props: object) => ({
  componentName: 'slider',
  style: 'home-slider-main-plp',
  widthImages: 280,
  heightImages: 140,
  props: { plpBenefits },
  ...props,
});

export const bars: Section = {
  title: 'Cabeceras y franjas de banners',
  pieces: {
    'HeaderCustom, de una lista': header({
      headerTitle: 'Frutas y verduras frescas',
      subTitle: 'Todo lo que necesitas',
      iconCart: true,
    }),
    'HeaderCustom, de un producto': header({
      style: 'header-pdp',
      headerTitle: 'Arroz blanco premium de grano largo',
      colorIcon: '#005CA9',
      iconCart: true,
    }),
    'HeaderCustom, con un botón propio': header({
      style: 'header-custom-cart',
      headerTitle: 'Carrito de compra',
      subTitle: '3 items',
      iconRight: 'Delete',
      colorIcon: '#fff',
    }),
    'Slider, con puntos encima': slider({ autoplay: true }),
    'Slider, con puntos debajo': slider({ paginationOutside: true }),
  },
};

import type { BenefitBanner, OpeningHours, ProductBenefit } from '../types';
import { pictureLink } from './pictureLink';

const byDay: OpeningHours[] = [{ start: '07:00', end: '21:00' }];
const aroundTheClock: OpeningHours[] = [{ start: '00:00', end: '00:00' }];

/** The benefits on product pages of the express store. The second one tells the store's hours. */
export const pdpBenefits: ProductBenefit[] = [
  { img: pictureLink('beneficio-entrega'), text: 'Entrega en', textTitle: '15 minútos' },
  {
    img: pictureLink('beneficio-horario'),
    text: 'Servicio',
    textTitle: '24/7 horas',
    dateShow: {
      monday: byDay,
      tuesday: byDay,
      wednesday: byDay,
      thursday: aroundTheClock,
      friday: aroundTheClock,
      saturday: aroundTheClock,
      sunday: byDay,
    },
  },
  { img: pictureLink('beneficio-pago'), text: 'Sólo pago', textTitle: 'en línea' },
];

/** The benefits on product lists of the express store. */
export const plpBenefits: BenefitBanner[] = [
  {
    name: 'Envio',
    image: pictureLink('anuncio-entrega'),
    href: '',
    analyticsTag: 'SliderBenefits item 1',
  },
  {
    name: 'Horas',
    image: pictureLink('anuncio-horario'),
    href: '',
    analyticsTag: 'SliderBenefits item 2',
  },
  {
    name: 'Pago',
    image: pictureLink('anuncio-pago'),
    href: '',
    analyticsTag: 'SliderBenefits item 3',
  },
];

import type { CustomFlag } from '../types';
import { pictureLink } from './pictureLink';

/** Examples for the content team. Their time is over, so none of them shows. */
export const customFlags: CustomFlag[] = [
  {
    id: '1000021691',
    type: 'product',
    imgUrl: pictureLink('sello-exclusivo'),
    position: 'bottom-left',
    dateStart: '2023-03-11',
    dateEnd: '2024-01-01',
    status: true,
  },
  {
    id: '6020400',
    type: 'category',
    imgUrl: pictureLink('sello-precios-rojos'),
    position: 'bottom-rigth',
    dateStart: '2023-03-11',
    dateEnd: '2024-01-01',
    status: true,
  },
  {
    id: '161',
    type: 'collection',
    imgUrl: pictureLink('sello-premium'),
    position: 'top-rigth',
    dateStart: '2023-03-11',
    dateEnd: '2024-01-01',
    status: true,
  },
  {
    id: '6020400',
    type: 'category',
    imgUrl: pictureLink('sello-precios-rojos'),
    position: 'bottom-rigth',
    dateStart: '2023-03-11',
    dateEnd: '2024-01-01',
    status: false,
  },
  {
    id: '161',
    type: 'collection',
    imgUrl: pictureLink('sello-premium'),
    position: 'top-rigth',
    dateStart: '2023-03-11',
    dateEnd: '2023-11-23',
    status: true,
  },
  {
    id: 'Flete gratis',
    type: 'name',
    imgUrl: pictureLink('sello-envio-gratis'),
    position: 'top-rigth',
    dateStart: '2024-09-10',
    dateEnd: '2024-09-31',
    status: true,
  },
];

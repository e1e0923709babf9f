import type { CardLogos } from '../types';
import { pictureLink } from './pictureLink';

export const cardLogos: CardLogos = {
  tabladepreciostcn: pictureLink('tarjeta-norvanta'),
  tabladeprecioscodensa: pictureLink('tarjeta-aliada'),
};

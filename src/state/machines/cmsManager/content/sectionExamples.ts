import type { CmsManagerContext } from '../types';
import { shippedContent } from './shippedContent';

/** An example of each section that a configuration can have, also of those that a document alone brings. */
export const sectionExamples: Required<CmsManagerContext> = {
  ...shippedContent,
  availableVrumoCMS: true,
  configExtendedWarranty: { isActive: true },
  configRecommender: {
    showRecommenderForYouCategories: true,
    uriImageRecommender: 'https://norvanta.example/fondo.png',
    subTitleCopyRecommender: 'Lo que más te gusta',
    isActiveHeaderSubTitleCms: true,
  },
  bannerNoCQP: {
    showBanner: true,
    dropdownBanner: 'Únete gratis a Puntos Norvanta',
    imageBanner: 'https://norvanta.example/fondo.png',
    benefitsBanner: ['Acumula puntos con cada compra.'],
  },
};

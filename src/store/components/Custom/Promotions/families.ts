import type { ImageResizeMode } from 'react-native';

import { windowSize } from '@/device/window';
import type { TermsNotice } from '@/store/components/common/Notice/TermsNotice';

/** What tells members' coupons from the promotions for employees, beside what they hold. */
export interface PromotionFamily {
  picture: { height: number; resizeMode: ImageResizeMode };
  where: string;
  until: string;
  sheetTitle: string;
  /** How to redeem one in a shop. */
  inShops: string;
  terms: (text: string) => Partial<Parameters<typeof TermsNotice>[0]>;
}

export const coupons: PromotionFamily = {
  picture: { height: 124, resizeMode: 'contain' },
  where: 'Disponible en',
  until: '',
  sheetTitle: 'Activa tu promoción',
  inShops:
    'Al momento de pagar indícale al cajero tu número de Cliente Puntos Norvanta y lleva los productos de tu promoción con tu compra.',
  terms: () => ({}),
};

export const employeePromotions: PromotionFamily = {
  picture: { height: 185, resizeMode: 'cover' },
  where: 'Disponible en:',
  until: 'Válido hasta el ',
  sheetTitle: 'Activa tu promocion',
  inShops:
    'Presenta el código de la promoción en el punto de venta físico y llévate los productos de supermercado para ahorrar. Máximo $250.000 en descuento cada mes.',
  terms: ({ length }) => ({
    keepsEnds: true,
    closesOutside: false,
    boxStyle: {
      width: '90%',
      height: (windowSize().height * (0.045 * length + 24)) / 100,
      // A short text has room between the title and the button.
      minHeight: 280,
    },
  }),
};

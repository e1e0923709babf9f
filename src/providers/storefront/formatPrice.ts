export interface Price {
  amount: number;
  currencyCode: string;
  /** Without one the device's own counts. */
  locale?: string;
}

export const formatPrice = ({ amount, currencyCode, locale }: Price): string =>
  new Intl.NumberFormat(locale, { style: 'currency', currency: currencyCode }).format(amount);

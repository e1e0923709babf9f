export interface Price {
  amount: number;
  currencyCode: string;
  /** The locale to write it in; without one the device's own. */
  locale?: string;
}

export const formatPrice = ({ amount, currencyCode, locale }: Price): string =>
  new Intl.NumberFormat(locale, { style: 'currency', currency: currencyCode }).format(amount);

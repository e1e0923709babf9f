import { faces } from './faces';

/** The files of the typefaces, by the names that style sheets use. */
export const fontFiles = {
  'Montserrat-Black': faces.black,
  'Montserrat-ExtraBold': faces.extraBold,
  'Montserrat-Bold': faces.bold,
  'Montserrat-SemiBold': faces.semiBold,
  'Montserrat-Medium': faces.medium,
  'Montserrat-Regular': faces.regular,
  // The theme names a light face, but nothing is drawn in it.
  'Montserrat-Light': faces.regular,
  // Style sheets also name a typeface that isn't free; Montserrat stands in for it.
  'SFUIText-Bold': faces.bold,
  'SFUIText-SemiBold': faces.semiBold,
  'SFUIText-Medium': faces.medium,
  'SFUIText-Regular': faces.regular,
  'SFUIText-Light': faces.regular,
};

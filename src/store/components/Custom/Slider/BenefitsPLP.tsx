/** The banners of the express store's benefits. */
export const BenefitsPLP = () => null;

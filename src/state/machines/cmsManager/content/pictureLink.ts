import { commerceConfig } from '@/framework/config/commerceConfig';

/** Where the store serves a picture that the shipped content names. */
export const pictureLink = (name: string): string =>
  `${commerceConfig.variables.domain}/_pictures/${name}.svg`;

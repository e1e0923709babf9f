import { settings } from '@/device/settings';

/** Where a picture lies that the shipped content names. */
export const pictureLink = (name: string, host = settings.NORVANTA_IMAGE_HOST): string =>
  `${host}/${name}.svg`;

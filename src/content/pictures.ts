import { settings } from '@/device/settings';
import { pictureLink } from '@/state/machines/cmsManager/content/pictureLink';

/** A picture of a campaign or of the menus. */
export const picture = pictureLink;

/** A picture that belongs to a feature of the app. */
export const assetPicture = (name: string) => pictureLink(name, settings.NORVANTA_ASSET_HOST);

/** A picture that holds the place of a campaign's own. */
export const testPicture = (name: string) => pictureLink(name, settings.NORVANTA_TEST_IMAGE_HOST);

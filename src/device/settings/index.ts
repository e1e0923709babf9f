import { z } from 'zod';

import { builtWith } from './builtWith';
import { localStoreUrl } from './localStore';

const address = z.url({ protocol: /^https?$/ }).transform((url) => url.replace(/\/+$/, ''));
const flag = z.enum(['true', 'false']).transform((text) => text === 'true');
const text = z.string().min(1);
const localPictures = `${localStoreUrl}/_pictures`;

/**
 * Every setting of the build, by the name of its environment variable. Without any of them the app
 * runs on the local store server, and no vendor's service is linked.
 */
const buildSettings = z.object({
  /** Base URL of the commerce account: its GraphQL, checkout, sessions and identity service. */
  NORVANTA_DOMAIN: address.default(localStoreUrl),
  /** Host of the account's `master` workspace, which serves the framework document. */
  NORVANTA_FRAMEWORK_HOST: address.default(localStoreUrl),
  /** Origin of the web store: its pages are shown in the app, its links open it. */
  NORVANTA_WEB_STORE: address.default(localStoreUrl),
  /** The web store's second domain, where it has the page on harmful products. */
  NORVANTA_SECOND_WEB_STORE: address.optional(),
  /** Origin of the account's portal, in case that links to products name it. */
  NORVANTA_PORTAL: address.optional(),
  /** Base URL of the service that auctions the first places of product lists, and the key to it. */
  NORVANTA_AUCTION_HOST: address.default(`${localStoreUrl}/v1/api/auctionservice`),
  NORVANTA_AUCTION_KEY: text.optional(),
  /** Where the pictures of campaigns and menus lie. */
  NORVANTA_IMAGE_HOST: address.default(localPictures),
  /** Where the pictures lie that belong to features: the assistant, the loyalty programme. */
  NORVANTA_ASSET_HOST: address.default(localPictures),
  /** The platform's test account: it has the pictures that hold the places of some campaigns. */
  NORVANTA_TEST_IMAGE_HOST: address.default(localPictures),
  /** The picture beside every push message that is shown inside the app; the app's own sign without. */
  NORVANTA_PUSH_PICTURE: address.optional(),
  NORVANTA_API_APP_KEY: text.optional(),
  NORVANTA_API_APP_TOKEN: text.optional(),
  /** The WhatsApp number of customer service, country code first, digits alone. */
  NORVANTA_WHATSAPP: text.regex(/^\d+$/).optional(),
  /** The e-mail address of the one customer account for which the home shows support information. */
  NORVANTA_SUPPORT_EMAIL: z.email().optional(),
  /** The stories service's token for the strip of stories that blocks place without one of their own. */
  NORVANTA_STORIES_TOKEN: text.optional(),
  /** Whether the remote framework document supplies the screens. */
  NORVANTA_CMS: flag.default(true),
  /** Asks for one version of the framework document instead of the current one. */
  NORVANTA_VERSION_BLOCK: text.optional(),
  /** The attribution service's key, the app's store number and the host of its short links. */
  NORVANTA_APPSFLYER_DEV_KEY: text.regex(/^[A-Za-z0-9]{22}$/).optional(),
  NORVANTA_APP_STORE_ID: text.regex(/^\d+$/).optional(),
  NORVANTA_SHORT_LINK_HOST: text.optional(),
  /** Whether this build links the crash, performance and push services. */
  NORVANTA_FIREBASE: flag.default(false),
});

export type Settings = z.infer<typeof buildSettings>;

function read(): Settings {
  const parsed = buildSettings.safeParse(builtWith);
  if (parsed.success) return parsed.data;
  // The values may be secrets: the message names the variables alone.
  const names = parsed.error.issues.map((issue) => issue.path.join('.')).join(', ');
  throw new Error(`Settings of the build that the app can't use: ${names}`);
}

export const settings = read();

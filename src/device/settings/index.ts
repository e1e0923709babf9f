import { builtWith } from './builtWith';
import { localStoreUrl } from './localStore';

/** Gives the value that a text stands for; nothing for a text that the app can't use. */
type Read<Value> = (text: string) => Value | undefined;

const matching =
  (pattern: RegExp): Read<string> =>
  (text) =>
    pattern.test(text) ? text : undefined;
const text = matching(/./);
const address: Read<string> = (text) =>
  /^https?:\/\/[^\s/?#]+\S*$/i.test(text) ? text.replace(/\/+$/, '') : undefined;
const secureAddress: Read<string> = (text) => (/^https:/i.test(text) ? address(text) : undefined);
const socketAddress = matching(/^wss:\/\/[^\s/?#]+$/i);
const hostName = matching(/^[a-z0-9.-]+$/i);
const flag: Read<boolean> = (text) => ({ true: true, false: false })[text];

const optional = <Value>(read: Read<Value>) => ({ read, without: undefined as Value | undefined });
const orElse = <Value>(read: Read<Value>, without: Value) => ({ read, without });

const localPictures = `${localStoreUrl}/_pictures`;
const localVideos = `${localStoreUrl}/_videos`;

/**
 * Every setting of the build, by the name of its environment variable. Without any of them the app
 * runs on the local store server, and no vendor's service is linked.
 *
 * `app.config.ts` reads the names here, and puts those variables into the app: whoever unpacks it can read them. By the
 * names of the rules it knows which are addresses, and ends the build when one is written wrongly.
 *
 * One more variable is for the build alone: `NORVANTA_BUILD_NUMBER`, by which the phones' stores tell a newer build from
 * an older one. Without it the number follows from the version.
 */
const buildSettings = {
  /** Base URL of the commerce account: its GraphQL, checkout, sessions and identity service. */
  NORVANTA_DOMAIN: orElse(address, localStoreUrl),
  /** Host of the account's `master` workspace, which serves the framework document. */
  NORVANTA_FRAMEWORK_HOST: orElse(address, localStoreUrl),
  /**
   * Origin of the web store: its pages are shown in the app, its links open it. It has to be the one where the store
   * leads in the end, with "www" if it has that there, or the app never learns that an order was placed.
   */
  NORVANTA_WEB_STORE: orElse(address, localStoreUrl),
  /** What the web store is called in texts of the law: its name as a domain. */
  NORVANTA_STORE_NAME: orElse(text, 'norvanta.example'),
  /** The web store's second domain, where it has the page on harmful products. */
  NORVANTA_SECOND_WEB_STORE: optional(address),
  /** Origin of the account's portal, in case that links to products name it. */
  NORVANTA_PORTAL: optional(address),
  /** Base URL of the service that auctions the first places of product lists. */
  NORVANTA_AUCTION_HOST: orElse(address, `${localStoreUrl}/v1/api/auctionservice`),
  /** The key to it. The local store asks for one too but takes any, so the app makes one up. */
  NORVANTA_AUCTION_KEY: orElse(text, Math.random().toString(36).slice(2)),
  /** Origin of the pages on which customers follow an order and write to who brings it. */
  NORVANTA_COURIER_HOST: orElse(secureAddress, localStoreUrl),
  /**
   * Origin of the online viewer that shows PDFs on Android, whose own pages can't. Without one they open in another app.
   */
  NORVANTA_DOCUMENT_VIEWER: optional(secureAddress),
  /** Where the pictures of campaigns and menus lie. */
  NORVANTA_IMAGE_HOST: orElse(address, localPictures),
  /** Where the pictures lie that belong to features: the assistant, the loyalty programme. */
  NORVANTA_ASSET_HOST: orElse(address, localPictures),
  /** The platform's test account: it has the pictures that hold the places of some campaigns. */
  NORVANTA_TEST_IMAGE_HOST: orElse(address, localPictures),
  /** Origin of the shopping assistant's socket. */
  NORVANTA_CHAT_HOST: orElse(socketAddress, localStoreUrl.replace(/^http/, 'ws')),
  /** The site that plays the products' videos, and what its short links begin with. */
  NORVANTA_VIDEO_HOST: orElse(address, localVideos),
  NORVANTA_VIDEO_LINKS: orElse(address, localVideos),
  /** The picture beside every push message that is shown inside the app; the app's own sign without. */
  NORVANTA_PUSH_PICTURE: optional(address),
  /**
   * The platform's key for the app, and the token that goes with it. They must allow two look-ups, and should allow
   * nothing else: whether an e-mail address has an account, by the field `email` of the documents `CL`, and what the
   * catalogue says of a SKU.
   */
  NORVANTA_API_APP_KEY: optional(text),
  NORVANTA_API_APP_TOKEN: optional(text),
  /**
   * Base URL of the outside identity provider, and what proves to it which app asks. The local store's takes any app.
   */
  NORVANTA_IDENTITY_HOST: orElse(address, `${localStoreUrl}/v1/api/identityprovider`),
  NORVANTA_CLIENT_ID: optional(text),
  NORVANTA_CLIENT_SECRET: optional(text),
  /** The rules by which the provider gives tokens for its codes. */
  NORVANTA_GRANT_TYPE: optional(text),
  /** The account's identifier: the platform has a sign-in cookie by that name too. */
  NORVANTA_ACCOUNT_ID: optional(text),
  /** The name under which the chain sells and delivers, as it stands below an express order. */
  NORVANTA_TRADING_NAME: orElse(text, 'Norvanta'),
  /** The WhatsApp number of customer service, country code first, digits alone. */
  NORVANTA_WHATSAPP: optional(matching(/^\d+$/)),
  /** The phone number of customer service, as customers read it. */
  NORVANTA_SERVICE_LINE: optional(text),
  /** The e-mail address of the one customer account for which the home shows support information. */
  NORVANTA_SUPPORT_EMAIL: optional(matching(/^\S+@\S+\.\S+$/)),
  /** Proves to the loyalty programme's membership check that the app asks. The local store does without. */
  NORVANTA_LOYALTY_SECRET: optional(text),
  /**
   * The stories service's token for the strip of stories that blocks place without one of their own. A build without it
   * shows no stories at all.
   */
  NORVANTA_STORIES_TOKEN: optional(text),
  /**
   * Host name of the alternative storefront's shop, and the token that proves to it which app asks. Without both its
   * operations refuse.
   */
  NORVANTA_STOREFRONT_HOST: optional(hostName),
  NORVANTA_STOREFRONT_TOKEN: optional(matching(/^[0-9a-f]{32}$/)),
  /** Whether the remote framework document supplies the screens. */
  NORVANTA_CMS: orElse(flag, true),
  /** Asks for one version of the framework document instead of the current one. */
  NORVANTA_VERSION_BLOCK: optional(text),
  /** The attribution service's key, and the app's store number. */
  NORVANTA_APPSFLYER_DEV_KEY: optional(matching(/^[A-Za-z0-9]{22}$/)),
  NORVANTA_APP_STORE_ID: optional(matching(/^\d+$/)),
  /**
   * The host of the service's short links. They open the service's own page, which leads on into the app: enter the
   * app's scheme there, `movil.norvanta.domicilios`.
   */
  NORVANTA_SHORT_LINK_HOST: optional(hostName),
  /**
   * Whether this build links the crash, performance and push services. It then needs the file that Firebase's console
   * gives out for each system: the variable `NORVANTA_ANDROID_SERVICES_FILE` has the path of `google-services.json`, and
   * `NORVANTA_IOS_SERVICES_FILE` that of `GoogleService-Info.plist`.
   */
  NORVANTA_FIREBASE: orElse(flag, false),
};

type Rules = typeof buildSettings;
export type Settings = { [Name in keyof Rules]: Rules[Name]['without'] };

function read(): Settings {
  const unusable: string[] = [];
  const values = Object.entries(buildSettings).map(([name, { read, without }]) => {
    const given = builtWith[name];
    const value = given === undefined ? without : read(given);
    if (given !== undefined && value === undefined) unusable.push(name);
    return [name, value];
  });
  if (unusable.length === 0) return Object.fromEntries(values);
  // The values may be secrets: the message names the variables alone.
  throw new Error(`Settings of the build that the app can't use: ${unusable.join(', ')}`);
}

export const settings = read();

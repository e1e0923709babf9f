import { settings } from '@/device/settings';

/** Names of the storefront's values in `cookies`, and the days that they last. */
export const SHOPIFY_CHECKOUT_ID_COOKIE = 'shopify_checkoutId';
export const SHOPIFY_CHECKOUT_URL_COOKIE = 'shopify_checkoutUrl';
export const SHOPIFY_CUSTOMER_TOKEN_COOKIE = 'shopify_customerToken';
export const SHOPIFY_COOKIE_EXPIRE = 30;

export const STORE_DOMAIN = settings.NORVANTA_STOREFRONT_HOST;
export const API_URL = STORE_DOMAIN && `https://${STORE_DOMAIN}/api/2021-07/graphql.json`;
export const API_TOKEN = settings.NORVANTA_STOREFRONT_TOKEN;

import { settings } from '@/device/settings';
import type { HookTemplate } from '@/framework/documents';

import type customQueries from '../queries/customQueries';
import type { vtexDefaultQueries } from '../queries/vtexDefaultQueries';

type Request = Pick<HookTemplate, 'fetchOptions' | 'headerOptions'>;
type QueryName = keyof typeof vtexDefaultQueries | keyof typeof customQueries;

export const formType = 'application/x-www-form-urlencoded';

export const graphql = (query: QueryName, search = ''): Request => ({
  fetchOptions: { url: `{domain}/_v/private/graphql/v1${search}`, method: 'POST', query },
});

export const rest = (method: string, path: string): Request => ({
  fetchOptions: { url: `{domain}/api/${path}`, method },
});

/** A request to one of the chain's own services, which know customers by the cookies of their sign-in. */
export const chainService = (method: string, path: string) => ({
  fetchOptions: { url: `${settings.NORVANTA_WEB_STORE}/v1/api/${path}`, method },
  withCookies: true,
});

export const userService = (method: string, path: string) =>
  chainService(method, `userservice/${path}`);

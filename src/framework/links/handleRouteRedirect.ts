import type { DeepLinkParams } from './parseDeepLink';

const paths: Record<string, (value: string) => string> = {
  slug: (value) => `/product/${value}/p`,
  category: (value) => `/plp-search/${value}`,
  collectionId: (value) => `/plp-search?collection=${value}`,
  collection: (value) => `/plp-search?collection=${value}`,
};

/** Opens what the first parameter names; the others don't count. */
export function handleRouteRedirect(
  params: DeepLinkParams | undefined,
  linkTo: (path: string) => void,
): void {
  const [key = '', value = ''] = params?.[0]?.split('=') ?? [];
  if (Object.hasOwn(paths, key)) linkTo(paths[key]!(value));
}

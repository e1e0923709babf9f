import { settings } from '@/device/settings';

const origin = settings.NORVANTA_WEB_STORE;

/** The app's path for a product or a list of the web store. Fails for an address that can't be one. */
export function webStorePath(url: string, isExpress: boolean): string {
  // The web store's search takes terms in another form.
  if (!url || url.includes('_q=')) throw new Error('Link no soportado o búsqueda libre detectada');

  const [path = '', query] = url.replace(`${origin}/`, '').replace(origin, '').split('?');
  const place = path.split('/').filter(Boolean).join('/');
  if (!place) throw new Error('El link no coincide con ninguna regla de navegación');

  if (path.endsWith('/p')) return `/product/${place}${query ? `?${query}` : ''}`;
  const isCollection = /^\d+$/.test(place);
  return `${isExpress ? '/vrumo' : ''}/plp-search/${isCollection ? '?collection=' : ''}${place}`;
}

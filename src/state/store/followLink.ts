import { settings } from '@/device/settings';
import { openAddress } from '@/framework/links/openAddress';
import { webStorePath } from '@/framework/links/webStorePath';
import { stateMachines } from '@/framework/machines/stateMachines';
import { hasRoute, linkTo } from '@/framework/navigation/linkTo';

import type { MegaMenuEntry } from '../machines/cmsManager/types';
import { activeHome, isExpressActive } from './activeSalesChannel';

/**
 * Opens what a link in a text leads to: a product or a list of the store in the app, anything else where the system
 * opens it.
 */
export function followLink(address: string): void {
  const path = appPathOf(address);
  if (path) linkTo(path);
  else openAddress(address).catch((error) => console.warn('Error al abrir la URL: ', error));
}

/** Nothing for other sites, and for pages that only the web store has. */
function appPathOf(address: string): string | undefined {
  const { origin, pathname, search } = new URL(address);
  if (origin !== new URL(settings.NORVANTA_WEB_STORE).origin) return undefined;
  if (pathname === '/') return activeHome();
  if (hasRoute(pathname + search)) return pathname + search;
  const [, first = ''] = pathname.split('/');
  const isProductOrList = pathname.endsWith('/p') || /^\d+$/.test(first) || isDepartment(first);
  return isProductOrList ? webStorePath(origin + pathname + search, isExpressActive()) : undefined;
}

/** The menu has all departments, if only by the lists within them. */
function isDepartment(slug: string): boolean {
  const leadsThere = ({ path, department, children = [] }: MegaMenuEntry): boolean =>
    department === slug || path?.split(/[/?]/)[1] === slug || children.some(leadsThere);
  const { megaMenu } = stateMachines.getData('cmsManager')?.context ?? {};
  return !!megaMenu?.departments?.some(leadsThere);
}

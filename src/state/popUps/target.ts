import { systemName } from '@/device/platform';
import { titledLink } from '@/framework/links/listLink';
import { isAddress, openAddress } from '@/framework/links/openAddress';
import { linkTo } from '@/framework/navigation/linkTo';

import type { PopUpButton } from './types';

/** Where a pop-up leads. */
export interface Target {
  kind: 'outside' | 'list' | 'product' | 'page';
  address: string;
}

/** The button's text or link for the system that the app runs on. */
export const ofSystem = (button: PopUpButton | undefined, what: 'text' | 'link'): string =>
  String(button?.[`${what}${systemName === 'ios' ? 'IOS' : 'Android'}`] || '');

export const linkOf = (button: PopUpButton | undefined): string =>
  ofSystem(button, 'link') || String(button?.link || '');

/** Where a link leads; nothing without one. */
export function findTarget(link: string, typeLink = '', isExpress = false): Target | undefined {
  if (!link) return undefined;
  if (!typeLink && isAddress(link)) return { kind: 'outside', address: link };
  if (typeLink.includes('plp-search')) {
    return { kind: 'list', address: `${isExpress ? '/vrumo/' : ''}${typeLink}${link}` };
  }
  if (typeLink.includes('product')) {
    return { kind: 'product', address: `/product/${link}${link.endsWith('/p') ? '' : '/p'}` };
  }
  return { kind: 'page', address: titledLink(link, undefined, isExpress) };
}

/** Whether a press leads anywhere: content may name a page that this version of the app lacks. */
export const canFollow = (
  target: Target | undefined,
  hasRoute: (path: string) => boolean,
): boolean => !!target && (target.kind === 'outside' || hasRoute(target.address));

export function openTarget({ kind, address }: Target): void {
  if (kind === 'outside') openAddress(address).catch(() => {});
  else linkTo(address);
}

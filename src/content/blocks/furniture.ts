import { settings } from '@/device/settings';
import type { JsonRecord } from '@/framework/documents';

import { assetPicture } from '../pictures';
import type { ContentNode } from './types';

/** What many screens have in common. */

export const notifyOnMessage: ContentNode = { componentName: 'notify-on-message' };

export const validateSession: ContentNode = {
  componentName: 'validate-session',
  props: { context: 'useLogout', style: 'validate-session' },
};

export const orderNotices: ContentNode[] = [
  { componentName: 'delayed-order-modal' },
  { componentName: 'delivered-order-modal' },
];

/** Information for the support team, which opens for the customer with this e-mail address alone. */
export const supportOverlay = (emailIdentification = ''): ContentNode => ({
  componentName: 'userInformationModal',
  props: { isActive: true, emailIdentification },
});

export const whatsappChat: ContentNode = {
  componentName: 'whatsapp-chat',
  props: {
    phone: settings.NORVANTA_WHATSAPP ?? '',
    style: 'whatsapp-chat',
    // Without a number the button would lead nowhere.
    active: settings.NORVANTA_WHATSAPP !== undefined,
  },
};

export const nuaChat: ContentNode = {
  componentName: 'nua-chat',
  props: { style: 'nua-chat', showNUAAvatar: true, imageSrcAvatar: assetPicture('nua') },
};

/** The header with the address and the switch between the two stores. */
export const storeHeader = (props: JsonRecord): ContentNode => ({
  componentName: 'header',
  props: { style: 'header-default', headerText: 'Entrega 15min', ...props },
});

/** A bar with a title and the way back. */
export const titleBar = (headerTitle: string, props?: JsonRecord): ContentNode => ({
  componentName: 'header-custom',
  props: {
    style: 'header-custom-mainText',
    headerTitle,
    iconLeftLogicGoBack: true,
    iconNameLeft: 'BackIcon',
    ...props,
  },
});

/** A bar that is red in both stores. */
export const redBar = (title: string, subTitle: string) =>
  titleBar(title, {
    subTitle,
    backgroundColorHeader: '#E30613',
    justifyContentHeader: 'flex-start',
  });

export const grid = (children: ContentNode[], style?: string): ContentNode => ({
  componentName: 'grid',
  props: { container: true, ...(style && { style }) },
  children,
});

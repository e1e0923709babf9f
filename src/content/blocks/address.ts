import { notifyOnMessage, titleBar } from './furniture';
import type { ContentBlock } from './types';

export const address: ContentBlock = {
  children: [
    titleBar('Dirección de entrega'),
    { componentName: 'address-screen', props: { style: 'default-domicile' } },
    notifyOnMessage,
  ],
};

import { notifyOnMessage, titleBar } from './furniture';
import type { ContentBlock } from './types';

export const address: ContentBlock = {
  children: [
    // Who chooses a product, a list or the assistant without an address is led here first.
    titleBar('Dirección de entrega', { subTitle: 'Elige a dónde llevamos tus pedidos' }),
    { componentName: 'address-screen', props: { style: 'default-domicile' } },
    notifyOnMessage,
  ],
};

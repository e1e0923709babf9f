import { notifyOnMessage, titleBar } from './furniture';
import type { ContentBlock } from './types';

export const address: ContentBlock = {
  children: [
    // Customers without an address are led here when they choose a product, a list or the assistant.
    titleBar('Dirección de entrega', { subTitle: 'Elige a dónde llevamos tus pedidos' }),
    { componentName: 'address-screen', props: { style: 'default-domicile' } },
    notifyOnMessage,
  ],
};

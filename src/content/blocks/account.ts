import { grid, notifyOnMessage, titleBar } from './furniture';
import type { ContentBlock } from './types';

export const infoLegal: ContentBlock = {
  children: [
    titleBar('Información Legal', { justifyContentHeader: 'flex-start' }),
    grid([
      grid(
        [{ componentName: 'info-legal', props: { style: 'my-profile-customer' } }],
        'my-profile-customer-container',
      ),
    ]),
    notifyOnMessage,
  ],
};

const redBar = (title: string, subTitle: string) =>
  titleBar(title, {
    subTitle,
    backgroundColorHeader: '#E30613',
    justifyContentHeader: 'flex-start',
  });

export const paymentMethods: ContentBlock = {
  importContext: [
    'useAddToCart',
    'useCart',
    'useUpdateItemToCart',
    'useUpdateProfileCheckout',
    'useUpdateOrderFormShipping',
  ],
  children: [
    redBar('Mis medios de pago', 'Medios de pago guardados'),
    { componentName: 'payment-methods' },
    notifyOnMessage,
  ],
};

export const puntosCirel: ContentBlock = {
  importContext: [
    'useGetQPPoints',
    'useGetQPTotalPoints',
    'useCreateSession',
    'useValidateSession',
  ],
  children: [
    redBar('Mis Puntos Norvanta', 'Consulta el movimiento de tus puntos'),
    { componentName: 'puntos-cirel' },
    notifyOnMessage,
  ],
};

import { assetPicture } from '../pictures';
import { grid, notifyOnMessage, redBar, titleBar } from './furniture';
import type { ContentBlock, ContentNode } from './types';

/** The content of a modal that asks before something is done that can't be undone. */
const question = (title: string, text: string, action: ContentNode): ContentNode[] => [
  grid([{ componentName: 'close-modal-component' }], 'account-question-corner'),
  { componentName: 'rich-text', props: { style: 'account-question-title', text: title } },
  { componentName: 'rich-text', props: { style: 'account-question-text', text } },
  action,
];

/** A quiet button that asks before anything is deleted. */
const accountDeletion: ContentNode = {
  componentName: 'modal',
  props: { style: 'account-deletion', text: 'Eliminar mi cuenta', openEvent: 'button' },
  children: [
    grid(
      question(
        '¿Quieres eliminar tu cuenta?',
        'Borraremos tus datos, tus direcciones y tus listas, y no podrás recuperarlos. Los pedidos que ya hiciste siguen en camino.',
        {
          componentName: 'delete-account',
          props: { style: 'delete-account', context: 'useDeleteAccount' },
        },
      ),
      'account-question',
    ),
  ],
};

export const myProfile: ContentBlock = {
  importContext: [
    'useLogout',
    'useDeleteAccount',
    'useValidateSession',
    'useIsPuntosCirel',
    'useCheckUserQP',
    'useGetNorvantaEmployee',
  ],
  children: [
    titleBar('Mi cuenta', { iconNameLeft: '' }),
    {
      componentName: 'profile-customer',
      props: {
        style: 'my-profile-customer',
        showMyData: true,
        showMyOrders: true,
        showMyAddresses: true,
        showMyLists: true,
        showMyPaymentMethods: true,
        showMyKCPoints: true,
        showMyAllies: true,
        showNewTagMyAllies: true,
        showMyKCExclusivePromotions: true,
        showMyKCEvents: true,
        showMyKCRaffles: true,
        showJustForUsMenu: true,
        showBannerGuest: true,
        uriImageBannerGuest: assetPicture('cuenta-invitado'),
        titleBannerGuest: '¡Qué bueno verte!',
        descriptionBannerGuest: 'Inicia sesión o regístrate para guardar tus direcciones y listas,',
        descriptionBannerGuestBold: 'y seguir tus pedidos.',
        showAmbrelToast: true,
        titleToast: '¿Ya tienes Puntos Norvanta?',
        descriptionToast: 'Suma con cada compra.',
        urlToast: '/know-more-qp',
        enableClose: true,
      },
      children: [
        ...question(
          '¿Quieres cerrar sesión?',
          'Tu carrito quedará vacío. Tus direcciones y pedidos siguen en tu cuenta.',
          {
            componentName: 'logout',
            props: { text: 'Cerrar sesión', context: 'useLogout', style: 'sign-out' },
          },
        ),
        accountDeletion,
      ],
    },
    notifyOnMessage,
  ],
};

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

export const myData: ContentBlock = {
  importContext: [
    'useGetPersonalData',
    'useGetBillingAddress',
    // Proving who one is
    'useGetHaveData',
    'useSendOtpVerify',
    'useVerifyOtp',
    // Saving
    'useSetClientProfileData',
    'useSetPersonalData',
    'useSetBillingAddress',
  ],
  children: [
    titleBar('Mis datos', { subTitle: 'Consulta y actualiza tu información' }),
    {
      componentName: 'my-data-form',
      props: {
        imageUrl: assetPicture('puntos-norvanta'),
        title: '¡Ya eres Cliente Puntos Norvanta!',
        message: 'Desde tu próxima compra acumulas puntos y disfrutas los precios para miembros.',
      },
    },
    notifyOnMessage,
  ],
};

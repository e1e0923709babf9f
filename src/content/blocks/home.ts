/*
 * Puts together the home of the main store. The header, the chats and the overlays stand beside
 * the scrolling body, not inside it, so what should move with the page belongs in homeBody. If no
 * support address is set, supportOverlay falls back to its own default.
 */
import { settings } from '@/device/settings';

import { picture } from '../pictures';
import {
  notifyOnMessage,
  nuaChat,
  storeHeader,
  supportOverlay,
  validateSession,
  whatsappChat,
} from './furniture';
import { homeBody } from './homeBody';
import { homeHooks } from './homeHooks';
import { promotion, scrollingBody } from './homeParts';
import type { ContentBlock } from './types';

/**
 * Both help pictures share this size, so one with other proportions needs its own numbers.
 */
const toolTip = (name: string) => ({ url: picture(name), width: 336, height: 518 });

/** The home of the main store. */
export const home: ContentBlock = {
  importContext: homeHooks,
  children: [
    validateSession,
    nuaChat,
    whatsappChat,
    supportOverlay(settings.NORVANTA_SUPPORT_EMAIL),
    storeHeader({
      address: true,
      OnBoardingActive: true,
      imageBackgroundToolTipVrumo: toolTip('ayuda-vrumo'),
      imageBackgroundToolTipNorvanta: toolTip('ayuda-norvanta'),
      firstToolTipText: 'Siguiente',
      secondToolTipText: 'Cerrar ventana',
    }),
    scrollingBody(homeBody),
    {
      componentName: 'modal-recommended-login',
      styles: 'modal-recommendation-login',
      props: {
        title: '¿Quieres recomendaciones a tu medida? ¡Accede ahora!',
        buttonText: 'Iniciar sesión',
        isActiveComponentCms: true,
      },
    },
    promotion('PopUpPromotional'),
    notifyOnMessage,
  ],
};

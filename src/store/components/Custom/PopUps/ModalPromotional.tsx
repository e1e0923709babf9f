import { useCommons } from '@/framework/commerce/useCommons';
import { findTarget, linkOf, openTarget } from '@/state/popUps/target';
import type { PopUpButton, PopUpImage } from '@/state/popUps/types';
import { usePromotion } from '@/state/popUps/usePromotion';
import { useIsExpress } from '@/state/store/useIsExpress';

import { PictureCard } from './PictureCard';

export interface PromotionProps {
  button?: PopUpButton;
  imageBackground?: PopUpImage;
  /** Closes the promotion even when its picture leads to a page outside the app. */
  enableClose?: boolean;
  /** How long it stays away once it was closed. */
  cooldownMinutes?: number;
  /** The name under which that time is stored, apart from that of other promotions. */
  modalName?: string;
}

/** A campaign's picture. It has its turn once the customer has closed an update. */
export function ModalPromotional(props: PromotionProps) {
  const flags = useCommons().StateMachine.getData('popUpsManager')?.context;
  return flags?.enablePromotionalPopUps === true && <Promotion {...props} />;
}

function Promotion({ button, imageBackground, enableClose, ...props }: PromotionProps) {
  const { isShown, close } = usePromotion(props.cooldownMinutes, props.modalName);
  const target = findTarget(linkOf(button), button?.typeLink, useIsExpress());
  if (!isShown) return null;

  const follow =
    target &&
    (() => {
      if (enableClose || target.kind !== 'outside') close();
      openTarget(target);
    });
  return (
    <PictureCard
      kind="promotional"
      picture={imageBackground}
      onPress={follow}
      onClose={close}
      closesOutside
    />
  );
}

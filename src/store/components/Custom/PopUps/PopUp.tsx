import { useRoute } from '@react-navigation/native';

import { useHasBeenSeen } from '@/framework/screens/FirstSight';
import type { OpenRule } from '@/state/popUps/types';
import { useIsExpress } from '@/state/store/useIsExpress';

import { ModalPromotional, type PromotionProps } from './ModalPromotional';
import { ModalUpdate, type UpdateProps } from './ModalUpdate';

interface PopUpBlock {
  name?: string;
  props?: PromotionProps & UpdateProps & { openWith?: OpenRule };
}

interface Variant {
  Modal: typeof ModalPromotional | typeof ModalUpdate;
  isExpress: boolean;
  /** The only route that it opens on. */
  route?: string;
  modalName?: string;
}

const variants: Record<string, Variant> = {
  PopUpPromotional: { Modal: ModalPromotional, isExpress: false, route: 'home' },
  PopUpPromotionalVrumo: {
    Modal: ModalPromotional,
    isExpress: true,
    route: 'home_vrumo',
    modalName: 'PopUpPromotionalVrumo',
  },
  PopUpUpdate: { Modal: ModalUpdate, isExpress: false },
  PopUpUpdateVrumo: { Modal: ModalUpdate, isExpress: true },
};

/** A campaign or an update over a screen. The name of its block tells which, and for which store. */
export function PopUp({ name = '', props }: PopUpBlock) {
  const route = useRoute().name;
  const isExpress = useIsExpress();
  const hasBeenSeen = useHasBeenSeen();
  const variant = Object.hasOwn(variants, name) ? variants[name]! : undefined;
  if (!variant || !props?.openWith?.active || !hasBeenSeen) return null;
  if (variant.isExpress !== isExpress || (variant.route && variant.route !== route)) return null;
  return <variant.Modal {...props} modalName={variant.modalName} />;
}

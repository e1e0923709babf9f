import { useRoute } from '@react-navigation/native';

import type { OpenRule } from '@/state/popUps/types';
import { useIsExpress } from '@/state/store/useIsExpress';

import { ModalPromotional, type PromotionProps } from './ModalPromotional';
import { ModalUpdate, type UpdateProps } from './ModalUpdate';

interface PopUpBlock {
  name?: string;
  props?: PromotionProps & UpdateProps & { openWith?: OpenRule };
}

interface Kind {
  Modal: typeof ModalPromotional | typeof ModalUpdate;
  isExpress: boolean;
  /** The only one that it opens on. */
  route?: string;
  modalName?: string;
}

const kinds: Record<string, Kind> = {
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
  const kind = Object.hasOwn(kinds, name) ? kinds[name]! : undefined;
  if (!kind || !props?.openWith?.active) return null;
  if (kind.isExpress !== isExpress || (kind.route && kind.route !== route)) return null;
  return <kind.Modal {...props} modalName={kind.modalName} />;
}

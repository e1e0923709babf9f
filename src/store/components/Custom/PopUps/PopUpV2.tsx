import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import type { BlockNode, SharedComponents } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyleguide } from '@/framework/styles/StyleguideProvider';
import type { CombinedProps } from '@/state/popUps/combinedParts';
import { openTarget } from '@/state/popUps/target';
import { useCombinedPopUp } from '@/state/popUps/useCombinedPopUp';
import { useIsExpress } from '@/state/store/useIsExpress';
import { clickOn, logBannerEvent } from '@/store/components/common/Banners/logBannerEvent';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';

import { CloseButton } from './CloseButton';
import { kinds } from './kinds';
import { PartBody } from './PartBody';
import { PartTexts } from './PartTexts';
import { usePopUpSheet } from './usePopUpSheet';

interface CombinedPopUpBlock {
  props?: CombinedProps;
  children?: BlockNode[];
}

const noProps: CombinedProps = {};

/** Blocks that can't be pressed. */
const still = ['default', 'grid', 'rich-text', 'image', 'store-icons', 'divider-line'];

/** Whether there may be a way past a pop-up in these nodes. What the app can't draw is none. */
const leadOn = (ui: SharedComponents['ui'], nodes: BlockNode[] = []): boolean =>
  nodes.some(({ componentName, children }) => {
    const name = componentName || 'default';
    return !!ui[name] && (!still.includes(name) || leadOn(ui, children));
  });

/** An update over the whole app, and after it a promotion, as long as their rules let them open. */
export function PopUpV2(node: CombinedPopUpBlock) {
  const { props = noProps } = node;
  const { ui } = useStyleguide().sharedComponents;
  const { part, close } = useCombinedPopUp(props, leadOn(ui, node.children), useIsExpress());
  const isFocused = useIsFocused();
  const children = useChildren(node);
  const kind = part?.kind ?? 'update';
  const styleOf = usePopUpSheet(kind);

  function follow() {
    if (!part?.target) return;
    const { target, isClosable } = part;
    if (kind === 'promotional') {
      const { analyticsTag, link } = props.buttonPromo!;
      logBannerEvent(analyticsTag, 'click', clickOn(link), {
        failed: 'Error registrando evento de Popup comertial:',
      });
      const staysOn = target.kind === 'outside' || (target.kind === 'page' && !isClosable);
      if (!staysOn) close();
    }
    openTarget(target);
  }

  return (
    <NoticeModal
      isShown={isFocused && !!part}
      title={kinds[kind].title}
      sheet={{ overlay: styleOf('containerModal') }}
      // The way back doesn't close it.
      onClose={() => {}}
    >
      {part && (
        <View style={styleOf('modalView')}>
          <PartBody part={part} onPress={follow}>
            <PartTexts part={part} onPress={follow}>
              {node.children && children}
            </PartTexts>
          </PartBody>
          {part.isClosable && (
            <CloseButton kind={kind} style={styleOf('btnCloseModal')} onPress={close} />
          )}
        </View>
      )}
    </NoticeModal>
  );
}

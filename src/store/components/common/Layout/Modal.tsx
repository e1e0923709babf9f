import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useModalOperations } from '@/framework/screens/UIProvider';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';
import { noticeBox, texts, touchSize } from '@/theme/looks';

import { icons } from '../Icons/icons';
import { NoticeBox } from '../Notice/NoticeBox';
import { Button, Text } from '../primitives';

interface ModalNode extends BlockNode {
  props?: {
    style?: string;
    text?: string;
    /** Puts a warning sign before the text. */
    visibleIcon?: boolean;
    /**
     * Whom the button opens the modal for: "button" means everybody, anything else guests alone. With "pop-up" it
     * also opens by itself for them, once the app's other pop-ups have had their turn.
     */
    openEvent?: 'button' | 'pop-up';
  };
}

/** A button that shows the nodes within it over the screen. */
export function Modal(node: ModalNode) {
  const { style, text, visibleIcon, openEvent } = node.props ?? {};
  const sheet = useStyles(style);
  const children = useChildren(node);
  const content = isBox(node.children) ? (
    children
  ) : (
    <NoticeBox style={looks.box}>{children}</NoticeBox>
  );
  const { openModal } = useModalOperations();
  const { getData } = useCommons().StateMachine;

  const isGuest = getData('authentication')?.value === 'unauthorized';
  const open = () => openModal?.({ content, name: text });

  const { enableUpdatePopUps, enablePromotionalPopUps } = getData('popUpsManager')?.context ?? {};
  // `enablePromotionalPopUps` is empty, not false, until it is decided.
  const hasTurn = !enableUpdatePopUps && enablePromotionalPopUps === false;
  const openByItself = useEffectEvent(() => {
    if (openEvent === 'pop-up' && isGuest && hasTurn) open();
  });
  useEffect(() => openByItself(), []);

  return (
    <Button
      style={[looks.button, sheet.buttonModal]}
      onPress={() => (isGuest || openEvent === 'button') && open()}
    >
      <View style={sheet.containerText}>
        {visibleIcon && <icons.Warning />}
        <Text style={[texts.body, sheet.textModal]}>{text}</Text>
      </View>
    </Button>
  );
}

/** Whether what a modal shows brings a ground of its own: it is a single grid, which names its look. */
function isBox([first, ...others]: BlockNode[] = []): boolean {
  return others.length === 0 && first?.componentName === 'grid' && first.props?.style !== undefined;
}

const looks = StyleSheet.create({
  button: { justifyContent: 'center', minHeight: touchSize, paddingHorizontal: 16 },
  box: { ...noticeBox, width: '88%' },
});

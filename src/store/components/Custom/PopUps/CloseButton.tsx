/*
 * Draws the cross that closes a pop-up, in the colour that kinds holds for its kind; the place and
 * the action come from the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { PopUpKind } from '@/state/popUps/types';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';

import { kinds } from './kinds';

interface CloseButtonProps {
  kind: PopUpKind;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/**
 * hitSlop widens the touch area by 30 on each side, beyond the small cross.
 */
export const CloseButton = ({ kind, style, onPress }: CloseButtonProps) => (
  <Button style={style} hitSlop={30} accessibilityLabel="Cerrar" onPress={onPress}>
    <icons.ExitIcon width={18} height={18} color={kinds[kind].cross} />
  </Button>
);

import { Modal as PhoneModal } from 'react-native';

import { leaveApp } from '../backButton';
import { prefersLessMotion } from '../motion';
import { Coverable, useIsCovered } from './Coverable';
import type { ModalProps } from './types';
import { useWay } from './useWay';

/** Covers the app until it is closed. A press back calls its `onRequestClose`. */
export function Modal(given: ModalProps) {
  const { visible = true, makesWay, onRequestClose, animationType, children, ...props } = given;
  const isCovered = useIsCovered();
  const isOpen = useWay(visible, makesWay);
  return (
    <PhoneModal
      {...props}
      visible={isOpen}
      animationType={prefersLessMotion() ? 'none' : animationType}
      onRequestClose={isCovered ? leaveApp : onRequestClose}
    >
      <Coverable>{children}</Coverable>
    </PhoneModal>
  );
}

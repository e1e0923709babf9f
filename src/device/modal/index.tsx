import { Modal as PhoneModal, type ModalProps } from 'react-native';

import { leaveApp } from '../backButton';
import { prefersLessMotion } from '../motion';
import { Coverable, useIsCovered } from './Coverable';

/** Covers the app until it is closed. A press back calls its `onRequestClose`. */
export function Modal({ children, onRequestClose, animationType, ...props }: ModalProps) {
  const isCovered = useIsCovered();
  return (
    <PhoneModal
      {...props}
      animationType={prefersLessMotion() ? 'none' : animationType}
      onRequestClose={isCovered ? leaveApp : onRequestClose}
    >
      <Coverable>{children}</Coverable>
    </PhoneModal>
  );
}

import type { ModalProps as PhoneModalProps } from 'react-native';

export interface ModalProps extends PhoneModalProps {
  /** Opens only while nothing else is open, and goes for as long as something else is. */
  makesWay?: boolean;
}

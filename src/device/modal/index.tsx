import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, Modal as PhoneModal } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { leaveApp } from '../backButton';
import { prefersLessMotion } from '../motion';
import { systemName } from '../platform';
import { Coverable, useIsCovered } from './Coverable';
import { LateTaps } from './LateTaps';
import type { ModalProps } from './types';
import { OuterWindow, useTurnToOpen } from './useTurnToOpen';

/** Covers its screen until it is closed. A press back calls its `onRequestClose`. */
export function Modal(given: ModalProps) {
  const { visible = true, makesWay, onRequestClose, animationType, children, ...props } = given;
  const isCovered = useIsCovered();
  const { isOpen, isAway, asOuter } = useTurnToOpen(visible, makesWay);
  return (
    <PhoneModal
      {...props}
      ref={usePutAway(isOpen, isAway) as never}
      visible={isOpen || isAway}
      animationType={prefersLessMotion() ? 'none' : animationType}
      onRequestClose={isCovered ? leaveApp : onRequestClose}
    >
      {/* A window lies behind the status bar, whereas the screen that opens it begins below. */}
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <OuterWindow value={asOuter}>
          <Coverable>{children}</Coverable>
          {isOpen && <LateTaps />}
        </OuterWindow>
      </SafeAreaProvider>
    </PhoneModal>
  );
}

/** Has the system alone close a window and open it again: the component would forget what is in it. */
function usePutAway(isOpen: boolean, isAway: boolean) {
  const host = useRef<HostInstance>(null);
  const wasAway = useRef(false);
  useLayoutEffect(() => {
    if (wasAway.current === isAway) return;
    wasAway.current = isAway;
    // Android takes a window down with its screen, and puts it up when it hears of any attribute.
    if (isOpen || systemName === 'ios') host.current?.setNativeProps({ visible: isOpen });
  }, [isOpen, isAway]);
  return host;
}

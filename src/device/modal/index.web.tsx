import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Modal as BrowserModal } from 'react-native';

import { onBackPress } from '../backButton';
import { prefersLessMotion } from '../motion';
import { Coverable } from './Coverable';
import type { ModalProps } from './types';
import { useWay } from './useWay';

/** Those that are open, the topmost last. */
let open: HTMLElement[] = [];

/** Takes each way back of a browser, and keeps screen readers out of what it covers, as a phone does. */
export function Modal(given: ModalProps) {
  const { visible: isWanted = true, makesWay, onRequestClose, animationType, ...props } = given;
  const visible = useWay(isWanted, makesWay);
  const content = useRef<HTMLElement>(null);
  const goBack = useEffectEvent(() => onRequestClose?.({} as never));

  useEffect(() => (visible ? onBackPress(() => goBack()) : undefined), [visible]);
  useEffect(() => (visible ? cover(content.current!) : undefined), [visible]);

  // Once it was open it stays, so that it can fade out.
  const [wasOpen, setWasOpen] = useState(visible);
  if (visible && !wasOpen) setWasOpen(true);
  if (!wasOpen) return null;
  return (
    <BrowserModal
      {...props}
      visible={visible}
      animationType={prefersLessMotion() ? 'none' : animationType}
      ref={content as never}
    >
      <Coverable>{props.children}</Coverable>
    </BrowserModal>
  );
}

/** Puts one on top of those that are open, until the function that it gives back is called. */
function cover(top: HTMLElement): () => void {
  setOpen([...open, top]);
  return () => {
    // While it fades out, presses are meant for what comes to light.
    top.inert = true;
    setOpen(open.filter((each) => each !== top));
  };
}

function setOpen(now: HTMLElement[]): void {
  open = now;
  open.forEach((each, place) => (each.inert = place < open.length - 1));
}

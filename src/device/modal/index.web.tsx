import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Modal as BrowserModal } from 'react-native';

import { onBackPress } from '../backButton';
import { prefersLessMotion } from '../motion';
import { Coverable } from './Coverable';
import { LateTaps } from './LateTaps';
import type { ModalProps } from './types';
import { OuterWindow, useTurnToOpen } from './useTurnToOpen';

/** The open modals, the topmost last. */
let open: HTMLElement[] = [];

/** Takes each way back of a browser, and keeps screen readers out of what it covers, as a phone does. */
export function Modal(given: ModalProps) {
  const { visible: isWanted = true, makesWay, onRequestClose, animationType, ...props } = given;
  const { isOpen: visible, isAway, asOuter } = useTurnToOpen(isWanted, makesWay);
  const content = useRef<HTMLElement>(null);
  const goBack = useEffectEvent(() => onRequestClose?.({} as never));

  useEffect(() => (visible ? onBackPress(() => goBack()) : undefined), [visible]);
  useEffect(() => (visible ? cover(content.current!) : undefined), [visible]);
  useLayoutEffect(() => (isAway ? hide(content.current!) : undefined), [isAway]);

  // Once it was open it stays, so that it can fade out.
  const [wasOpen, setWasOpen] = useState(visible);
  if (visible && !wasOpen) setWasOpen(true);
  if (!wasOpen) return null;
  return (
    <BrowserModal
      {...props}
      visible={visible || isAway}
      animationType={prefersLessMotion() ? 'none' : animationType}
      ref={content as never}
    >
      <OuterWindow value={asOuter}>
        <Coverable>{props.children}</Coverable>
        {visible && <LateTaps />}
        <OpenerInReach />
      </OuterWindow>
    </BrowserModal>
  );
}

/** Keeps what has opened a modal in reach of the keyboard. It stands in the modal, and goes with it. */
function OpenerInReach() {
  useEffect(() => {
    const opener = document.activeElement;
    if (!opener || opener.hasAttribute('tabindex')) return undefined;
    // Just before, the toolkit has given the focus back, and marked the opener as one that Tab passes over.
    return () => opener.removeAttribute('tabindex');
  }, []);
  return null;
}

/** Takes a modal off the page until the function that it gives back is called. What is in it stays as it is. */
function hide(window: HTMLElement): () => void {
  const place = window.closest<HTMLElement>('body > *')!;
  place.hidden = true;
  return () => (place.hidden = false);
}

/** Puts a modal on top of the open ones, until the function that it gives back is called. */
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

import { useEffect, useState } from 'react';

import { useHasRoute } from '@/framework/navigation/useHasRoute';
import { useHiddenTabBar } from '@/framework/navigation/useHiddenTabBar';
import { putUpdateFirst } from '@/state/popUps/flags';
import { canFollow, findTarget, linkOf, openTarget, type Target } from '@/state/popUps/target';
import type { PopUpButton, PopUpImage } from '@/state/popUps/types';

import { PictureCard } from './PictureCard';

export interface UpdateProps {
  button?: PopUpButton;
  imageBackground?: PopUpImage;
  enableClose?: boolean;
}

/** Comes before anything else on its screen, each time that this is opened. */
export function ModalUpdate({ button, imageBackground, enableClose }: UpdateProps) {
  const target = findTarget(linkOf(button), button?.typeLink);
  const isFollowable = canFollow(target, useHasRoute());
  // An update that can neither be followed nor closed would block the app.
  if (!isFollowable && !enableClose) return null;
  return <Update picture={imageBackground} target={target} isClosable={!!enableClose} />;
}

interface OpenUpdateProps {
  picture?: PopUpImage;
  target?: Target;
  isClosable: boolean;
}

function Update({ picture, target, isClosable }: OpenUpdateProps) {
  const [isOpen, setOpen] = useState(true);
  useHiddenTabBar(isOpen);
  useEffect(() => putUpdateFirst(true), []);
  if (!isOpen) return null;

  const close = () => {
    putUpdateFirst(false);
    setOpen(false);
  };
  const follow = (to: Target) => {
    openTarget(to);
    // Looking at a list or a product doesn't count as closing the update: promotions go on waiting.
    if (to.kind === 'list' || to.kind === 'product') setOpen(false);
  };
  return (
    <PictureCard
      kind="update"
      picture={picture}
      onPress={target ? () => follow(target) : close}
      onClose={isClosable ? close : undefined}
    />
  );
}

/*
 * Shows up to two tips in a modal, first for the express store, then for the main one. One state
 * variable says which tip is up, and `null` ends them. A press on the text moves on, while closing
 * ends both at once. Each tip holds a copy of the button it explains and is given the real one in
 * the header as its anchor.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import type { View } from 'react-native';

import { Modal } from '@/device/modal';
import type { Sheet } from '@/framework/documents';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { colours } from '@/theme/looks';

import { NorvantaButton, VrumoButton } from './StoreButton';
import { ToolTip, type ToolTipPicture } from './ToolTip';

/** The tips as the home's document has them. Without both pictures there are none. */
export interface TipContent {
  imageBackgroundToolTipVrumo?: ToolTipPicture;
  imageBackgroundToolTipNorvanta?: ToolTipPicture;
  /**
   * First and second follow the order of the tips: this one belongs to Vrumo, the next to
   * Norvanta.
   */
  firstToolTipText?: string;
  secondToolTipText?: string;
}

interface StoreTipsProps extends TipContent {
  anchors: Record<'norvanta' | 'vrumo', RefObject<View | null>>;
  headerText?: string;
  /** The header's sheet. */
  sheet: Sheet;
}

/** Explains the two buttons to a customer who is signed in, one after the other. */
export function StoreTips({ anchors, headerText, sheet, ...content }: StoreTipsProps) {
  const { imageBackgroundToolTipVrumo, imageBackgroundToolTipNorvanta } = content;
  const isSignedIn = useIsSignedIn();
  // Losing focus hides the tip but leaves `store` as it is, so the same tip is back when the
  // customer returns.
  const isFocused = useIsFocused();
  // Goes from `vrumo` to `norvanta` to `null` and never back, so ended tips stay away as long as
  // this component is mounted.
  const [store, setStore] = useState<'vrumo' | 'norvanta' | null>('vrumo');
  const end = () => setStore(null);

  // These returns must stay below the hooks, which React needs in the same order at each render.
  if (!imageBackgroundToolTipVrumo || !imageBackgroundToolTipNorvanta) return null;
  if (!isSignedIn || !isFocused || !store) return null;
  // Both entries are built and `store` picks one. The checks above have ruled out `null` and
  // missing pictures by then.
  const tip = {
    vrumo: {
      name: 'La tienda Vrumo',
      colour: colours.choice,
      picture: imageBackgroundToolTipVrumo,
      words: 'En tu puerta en 15 minutos. Toca Vrumo para lo que necesitas ya',
      text: content.firstToolTipText,
      button: <VrumoButton sheet={sheet} headerText={headerText} hasTip />,
      next: () => setStore('norvanta'),
    },
    norvanta: {
      name: 'La tienda Norvanta',
      colour: colours.action,
      picture: imageBackgroundToolTipNorvanta,
      words: 'Toda la tienda. Toca Norvanta para hacer el mercado',
      text: content.secondToolTipText,
      button: <NorvantaButton sheet={sheet} hasTip />,
      next: end,
    },
  }[store];
  // The modal stays open between the two tips. The key makes React mount a new `ToolTip` for the
  // second, so nothing the first one held is carried over to another anchor.
  return (
    <Modal
      accessibilityLabel={tip.name}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={end}
    >
      <ToolTip
        key={store}
        anchor={anchors[store]}
        colour={tip.colour}
        picture={tip.picture}
        words={tip.words}
        text={tip.text}
        sheet={sheet}
        onPressText={tip.next}
        onClose={end}
      >
        {tip.button}
      </ToolTip>
    </Modal>
  );
}

/*
 * Draws the two store buttons, each for the header and once more for the tip that explains it.
 * Both read the current store themselves: the button of the store the customer is in is selected,
 * ringed and disabled, so a press can only lead to the other one. The copy in a tip differs by
 * `hasTip`, which stretches it to the width of its container.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { useIsExpress } from '@/state/store/useIsExpress';
import { NorvantaLogo, VrumoLogo } from '@/store/components/common/Icons/storeLogos';
import { Button, Text } from '@/store/components/common/primitives';

interface StoreButtonProps {
  /**
   * The header passes one so that a tip can be anchored to the button. The copy in the tip goes
   * without.
   */
  ref?: Ref<View>;
  /** The header's sheet. */
  sheet: Sheet;
  /** Whether this is the copy of the button that a tip explains. */
  hasTip?: boolean;
  /**
   * Missing on the copy in a tip, where a press on the button then does nothing.
   */
  onPress?: () => void;
}

/** Opens the main store. */
export function NorvantaButton({ ref, sheet, hasTip, onPress }: StoreButtonProps) {
  const isExpress = useIsExpress();
  return (
    <Button
      ref={ref}
      accessibilityRole="tab"
      accessibilityLabel="Norvanta"
      aria-selected={!isExpress}
      disabled={!isExpress}
      style={[
        sheet.logoNorvantaContainer,
        isExpress && sheet.logoNorvantaContainerColor,
        !isExpress && styles.active,
        hasTip && styles.explained,
      ]}
      onPress={onPress}
    >
      <NorvantaLogo width={104} height={18} />
    </Button>
  );
}

interface VrumoButtonProps extends StoreButtonProps {
  /** What the store promises, unless the content team says it in other words. */
  headerText?: string;
}

/** Opens the express store. */
export function VrumoButton({ ref, sheet, hasTip, headerText = '', onPress }: VrumoButtonProps) {
  const isExpress = useIsExpress();
  const promise = useCmsConfigStore(({ context }) => context?.configVrumo?.vrumoButtonText);
  // An empty text from the content team falls back to `headerText` as well. That one defaults to
  // an empty string, so the spoken label never contains "undefined".
  const text = promise || headerText;
  const { height, scale } = windowSize();
  // A height of 650 still counts as small, and so does a scale of 4 on a taller window. The logo
  // then shrinks from 61.285 to 50.2 in width, and the text takes its smaller style.
  const isSmall = height <= 650 || scale > 3.83;
  return (
    <Button
      ref={ref}
      accessibilityRole="tab"
      accessibilityLabel={`Vrumo, ${text}`}
      aria-selected={isExpress}
      disabled={isExpress}
      style={[
        sheet.logoVrumoContainer,
        styles.withPromise,
        (isExpress || hasTip) && sheet.logoVrumoContainerColor,
        isExpress && styles.active,
        hasTip && styles.explained,
      ]}
      onPress={onPress}
    >
      <VrumoLogo width={isSmall ? 50.2 : 61.285} height={isSmall ? 9.45 : 11.54} />
      <View style={sheet.separatorVrumoText} />
      <Text
        style={[sheet.vrumoText, isSmall && sheet.vrumoTextScale, styles.promise]}
        numberOfLines={2}
        maxFontSizeMultiplier={1.2}
      >
        {text}
      </Text>
    </Button>
  );
}

/**
 * The ring is a shadow and takes no room, so the buttons keep their places when the store changes.
 */
const styles = StyleSheet.create({
  active: { boxShadow: '0 0 0 2px #fff' },
  explained: { width: '100%' },
  // A promise that is too long for the line takes two.
  promise: { flexShrink: 1 },
  withPromise: { paddingHorizontal: 4 },
});

/*
 * Tells that products couldn't be had, in place of a whole shelf or behind its last card. Both
 * forms share RetryButton, which runs retry on a press and also hands it to useRetryOnline.
 * Without a retry the notice is just its text.
 */
import { StyleSheet, View } from 'react-native';

import { useRetryOnline } from '@/store/components/common/Failure/useRetryOnline';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { colours, corners, texts, touchSize } from '@/theme/looks';

import { shelfCardHeight } from '../ProductCard/shelfCardHeight';

/** Says in the place of products why there are none. */
export const ShelfNotice = ({ text, retry }: { text: string; retry?: () => void }) => (
  <View style={styles.notice}>
    <LiveText style={styles.text}>{text}</LiveText>
    {retry && <RetryButton retry={retry} />}
  </View>
);

/** Stands behind the last card when the next ones couldn't be had. */
export const MoreFailed = ({ retry }: { retry: () => void }) => (
  <View style={styles.end}>
    <RetryButton retry={retry} />
  </View>
);

function RetryButton({ retry }: { retry: () => void }) {
  // Called here and not in ShelfNotice, where retry may be missing: the hook lives and goes with
  // the button.
  useRetryOnline(retry);
  return (
    <Button style={styles.button} onPress={retry}>
      <Text style={styles.buttonText}>Volver a intentar</Text>
    </Button>
  );
}

/**
 * Without as const the values would widen to string, which the style types refuse.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Both boxes are as high as a card, so the shelf keeps its height when they come or go.
 */
const styles = StyleSheet.create({
  notice: { ...centred, height: shelfCardHeight, gap: 16, paddingHorizontal: 32 },
  end: { ...centred, height: shelfCardHeight, paddingHorizontal: 16 },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
  button: {
    ...centred,
    minHeight: touchSize,
    paddingHorizontal: 24,
    borderWidth: 1.5,
    borderColor: colours.choice,
    borderRadius: corners.button,
  },
  buttonText: { ...texts.strong, color: colours.choice },
});

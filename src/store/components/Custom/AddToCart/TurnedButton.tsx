import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';

/**
 * Lies over the buttons of a product whenever it has just gone into the cart or out of it. Others stand under the finger
 * then, and the second of two quick taps would take out again what was added, or add what was taken out. The plus, on
 * the right, takes every tap: many people want more than one.
 */
export function TurnedButton({ isInCart }: { isInCart: boolean }) {
  const [before, setBefore] = useState(isInCart);
  return (
    before !== isInCart && (
      <View style={[StyleSheet.absoluteFill, isInCart && styles.besidePlus]}>
        <LateTaps onOver={() => setBefore(isInCart)} />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  besidePlus: { right: '50%' },
});

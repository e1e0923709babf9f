import { useState } from 'react';

import { LateTaps } from '@/device/modal/LateTaps';

/**
 * Lies over the buttons of a product whenever it has just gone into the cart or out of it. Others stand under the finger
 * then, and the second of two quick taps would take out again what was added, or add what was taken out.
 */
export function TurnedButton({ isInCart }: { isInCart: boolean }) {
  const [before, setBefore] = useState(isInCart);
  return before !== isInCart && <LateTaps onOver={() => setBefore(isInCart)} />;
}

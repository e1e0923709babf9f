import type { touchedAt as phoneTouchedAt, touchWatcher as phoneTouchWatcher } from '.';

let lastTouch = 0;

/** A mouse and a keyboard touch nothing, and count the same. */
for (const kind of ['pointerdown', 'wheel', 'keydown']) {
  window.addEventListener(kind, () => void (lastTouch = Date.now()), {
    capture: true,
    passive: true,
  });
}

export const touchWatcher: typeof phoneTouchWatcher = {};

export const touchedAt: typeof phoneTouchedAt = () => lastTouch;

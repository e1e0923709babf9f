import { systemName } from '@/device/platform';

interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

let held: Insets = { top: 0, bottom: 0, left: 0, right: 0 };

/** The device's safe-area insets for code that stands outside every screen. */
export const SafeAreaService = {
  setInsets(insets: Insets) {
    held = insets;
  },
  getInsets: () => held,
  getTopOffset: (extra = 37) => (systemName === 'android' ? held.top + extra : 85),
};

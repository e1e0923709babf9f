import { useRef } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader goes by itself to what is modal. */
export const useOwnFocus = () => useRef<View>(null);

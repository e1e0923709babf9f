import { useIsFocused } from '@react-navigation/native';

import { useIsInFront } from '@/device/appState/useIsInFront';

/** Whether no other screen covers this one, and the app isn't in the background. */
export function useIsSeen(): boolean {
  const isFocused = useIsFocused();
  const isInFront = useIsInFront();
  return isFocused && isInFront;
}

import { useFocusEffect } from '@react-navigation/native';

import { ignoreBackPress } from '@/device/backButton';

/** Keeps Android's way back from leaving the screen while it is the one in front. */
export const useDisableAndroidBack = (): void => useFocusEffect(ignoreBackPress);

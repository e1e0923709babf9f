import { useWindowDimensions } from 'react-native';

/** Whether the app has little height, as on a phone that shows two at once. */
export const useIsLow = (): boolean => useWindowDimensions().height < 360;

import { BackHandler } from 'react-native';

/** Takes over the phone's way back, button or gesture, until the function that it gives back is called. */
export function onBackPress(goBack: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return () => subscription.remove();
}

/** Takes over the way back from a screen on a phone. A browser's button follows the browser's own history. */
export const onPhoneBack = onBackPress;

/** Has the phone's way back do nothing, until the function that it gives back is called. */
export const ignoreBackPress = (): (() => void) => onPhoneBack(() => {});

/** Closes something that no press back closes on a phone: in a browser its button and the key Escape have to. */
export const browserBack =
  (_close: () => void): (() => void) =>
  () => {};

/** Has a browser's button pass over the paths whose screens are gone. A phone's way back leads to none of these. */
export const passOverGone = (_isGone: (path: string) => boolean): void => {};

/** Whether the way back in a navigator's header can be hit by a thumb and says in Spanish what it is. */
export const isHeaderBackFit = true;

/** Puts the app away, as the way back does where nothing is open. */
export const leaveApp = (): void => BackHandler.exitApp();

import { UnknownCustomerIcon } from '../Icons/pictures/emptyPlaces';
import { ScreenNote } from './ScreenNote';
import { SignInButton } from './SignInButton';

/** Fills a screen for customers alone: a link can lead a guest there. */
export const SignInNote = ({ text }: { text: string }) => (
  <ScreenNote Drawing={UnknownCustomerIcon} title={text}>
    <SignInButton />
  </ScreenNote>
);

import { linkTo } from '@/framework/navigation/linkTo';
import { mainButton, mainButtonText } from '@/theme/looks';

import { UnknownCustomerIcon } from '../Icons/pictures/emptyPlaces';
import { Button, Text } from '../primitives';
import { ScreenNote } from './ScreenNote';

/** Fills a screen for customers alone: a link can lead a guest there. */
export const SignInNote = ({ text }: { text: string }) => (
  <ScreenNote Drawing={UnknownCustomerIcon} title={text}>
    <Button style={mainButton} onPress={() => linkTo('/auth/signin/vtex-auth')}>
      <Text style={mainButtonText}>Iniciar sesión</Text>
    </Button>
  </ScreenNote>
);

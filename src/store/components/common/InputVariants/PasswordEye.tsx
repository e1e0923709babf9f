import { useStyles } from '@/framework/styles/useStyles';
import { colours } from '@/theme/looks';

import { icons } from '../Icons/icons';
import { Button } from '../primitives';

interface PasswordEyeProps {
  isMasked: boolean;
  setMasked: (isMasked: boolean) => void;
}

/** The button at the end of a password's box, which lets the customer look at what they have typed. */
export function PasswordEye({ isMasked, setMasked }: PasswordEyeProps) {
  const sheet = useStyles('default-input-with-icon');
  const EyeIcon = isMasked ? icons.EyeCancelled : icons.Eye;
  return (
    <Button
      style={sheet.passwordEyeContainer}
      accessibilityLabel={isMasked ? 'Mostrar contraseña' : 'Ocultar contraseña'}
      onPress={() => setMasked(!isMasked)}
    >
      <EyeIcon stroke={colours.quiet} />
    </Button>
  );
}

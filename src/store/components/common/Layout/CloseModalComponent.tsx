/*
 * Draws an icon button that calls the closeModal of the surrounding UI provider; the label is
 * there because the icon has no text to read out.
 */
import { useModalOperations } from '@/framework/screens/UIProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { icons } from '../Icons/icons';
import { Button } from '../primitives';

/** Closes the modal that it stands in. */
export function CloseModalComponent() {
  const { containerCloseIcon } = useStyles('close-modal-styles');
  const { closeModal } = useModalOperations();
  return (
    <Button style={containerCloseIcon} accessibilityLabel="Cerrar" onPress={closeModal}>
      <icons.CloseIcon />
    </Button>
  );
}

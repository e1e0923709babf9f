import { useModalOperations } from '@/framework/screens/UIProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { StoreIcons } from '../Icons/StoreIcons';
import { Button } from '../primitives';

/** Closes the modal that it stands in. */
export function CloseModalComponent() {
  const { containerCloseIcon } = useStyles('close-modal-styles');
  const { closeModal } = useModalOperations();
  return (
    <Button style={containerCloseIcon} accessibilityLabel="Cerrar" onPress={closeModal}>
      <StoreIcons props={{ name: 'CloseIcon' }} />
    </Button>
  );
}

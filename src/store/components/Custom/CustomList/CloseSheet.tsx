import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';

/** Lies in the upper corner. */
export const CloseSheet = ({ sheet, onClose }: { sheet: Sheet; onClose: () => void }) => (
  <Button style={sheet.closeSave} accessibilityLabel="Cerrar" onPress={onClose}>
    <icons.ExitIcon />
  </Button>
);

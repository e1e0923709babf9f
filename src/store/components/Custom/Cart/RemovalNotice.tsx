import type { ReactNode } from 'react';

import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

interface RemovalNoticeProps {
  isShown: boolean;
  title: string;
  sheet: Sheet;
  onClose: () => void;
  children: ReactNode;
}

/** Says what is about to be taken out of the cart. The buttons for that stand at its end. */
export function RemovalNotice({ isShown, title, sheet, onClose, children }: RemovalNoticeProps) {
  return (
    <NoticeModal
      isShown={isShown}
      title={title}
      sheet={{ overlay: sheet.overlayModalRemoveProducts }}
      onClose={onClose}
    >
      <NoticeBox style={sheet.contentModalRemoveProducts}>
        <Button
          style={sheet.exitButtonRemoveProducts}
          accessibilityLabel="Cerrar"
          onPress={onClose}
        >
          <icons.ExitIcon />
        </Button>
        <Text style={sheet.titleModalRemoveProducts} accessibilityRole="header">
          {title}
        </Text>
        {children}
      </NoticeBox>
    </NoticeModal>
  );
}

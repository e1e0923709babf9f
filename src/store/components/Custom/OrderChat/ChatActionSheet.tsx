/*
 * Draws the given content in a sheet that slides up from below the order. Whether it is open is
 * the caller's state: closing only calls `closeActionSheet` with `false`, and the sheet stays
 * until `displayActionSheet` changes.
 */
import type { ReactNode } from 'react';

import { useStyles } from '@/framework/styles/useStyles';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';

interface ChatActionSheetProps {
  displayActionSheet: boolean;
  closeActionSheet: (isShown: false) => void;
  /** There only while the sheet is open. */
  actionSheetContent: ReactNode;
  /**
   * Names the styles for `useStyles`: `actionSheetBackground` for the ground,
   * `actionSheetContainer` for the box around the content.
   */
  style: string;
}

/** Brings a chat up over the order that it is about. */
export function ChatActionSheet(props: ChatActionSheetProps) {
  const { displayActionSheet, closeActionSheet, actionSheetContent, style } = props;
  const sheet = useStyles(style);
  return (
    <SheetGround
      isOpen={displayActionSheet}
      title="Chat"
      animationType="slide"
      style={sheet.actionSheetBackground}
      onClose={() => closeActionSheet(false)}
    >
      <SheetRoom>
        <FootRoom style={sheet.actionSheetContainer}>{actionSheetContent}</FootRoom>
      </SheetRoom>
    </SheetGround>
  );
}

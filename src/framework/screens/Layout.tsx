import type { ReactNode } from 'react';

import { ModalComponent } from './ModalComponent';
import { CoverableScreen } from './ScreenCover';
import { UIProvider } from './UIProvider';

/** A screen's content together with the modal that its components open. */
export function Layout({ children }: { children?: ReactNode }) {
  return (
    <UIProvider>
      <CoverableScreen>{children}</CoverableScreen>
      <ModalComponent />
    </UIProvider>
  );
}

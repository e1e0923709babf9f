import type { ReactNode } from 'react';

export interface UIContextValue {
  modalContent: ReactNode;
  displayModal: boolean;
  openModal?: (request: { content: ReactNode }) => void;
  closeModal?: () => void;
}

export declare function UIProvider(props: { children?: ReactNode }): ReactNode;
/** The modal of the nearest screen; outside a screen it has no operations. */
export declare function useUI(): UIContextValue;

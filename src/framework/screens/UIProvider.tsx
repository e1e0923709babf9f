import { createContext, type ReactNode, use, useMemo, useState } from 'react';

export interface ModalOperations {
  openModal?: (request: { content: ReactNode; name?: string }) => void;
  closeModal?: () => void;
}

interface UIContextValue extends ModalOperations {
  modalContent: ReactNode;
  /** What a screen reader calls it. */
  modalName?: string;
  displayModal: boolean;
}

const closed: UIContextValue = { modalContent: null, displayModal: false };
const UIContext = createContext(closed);
const ModalOperationsContext = createContext<ModalOperations>({});

export function UIProvider({ children }: { children?: ReactNode }) {
  const [modal, setModal] = useState(closed);
  const operations = useMemo<ModalOperations>(
    () => ({
      openModal: ({ content, name }) =>
        setModal({ modalContent: content, modalName: name, displayModal: true }),
      // The content stays while the modal fades out.
      closeModal: () =>
        setModal((open) => (open.displayModal ? { ...open, displayModal: false } : open)),
    }),
    [],
  );
  const value = useMemo(() => ({ ...modal, ...operations }), [modal, operations]);
  return (
    <ModalOperationsContext value={operations}>
      <UIContext value={value}>{children}</UIContext>
    </ModalOperationsContext>
  );
}

/** The modal of the nearest screen; outside a screen it has no operations. */
export function useUI() {
  return use(UIContext);
}

/** Opens and closes that modal without drawing the reader again whenever it opens or closes. */
export function useModalOperations() {
  return use(ModalOperationsContext);
}

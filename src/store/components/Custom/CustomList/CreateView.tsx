import { useState } from 'react';

import type { Sheet } from '@/framework/documents';
import type { useBusy } from '@/store/components/common/useBusy';

import { CloseSheet } from './CloseSheet';
import { NameForm } from './NameForm';
import { useAttempt } from './useAttempt';

interface CreateViewProps {
  sheet: Sheet;
  /** The names that are taken are on their way. */
  isWaiting: boolean;
  busy: ReturnType<typeof useBusy>;
  /** Gives what to tell the customer where it fails. */
  create: (name: string) => Promise<string | undefined>;
  onCreated: () => void;
  onClose: () => void;
}

export function CreateView({ sheet, isWaiting, busy, create, ...props }: CreateViewProps) {
  const [name, setName] = useState('');
  const { problem, forget, attempt } = useAttempt(busy);
  return (
    <>
      <NameForm
        sheet={sheet}
        title="Crear lista de favoritos"
        text="Escribe un nombre para tu lista, en ella podrás agregar tus productos favoritos."
        buttonText="Crear lista"
        name={name}
        onChangeName={(typed) => {
          setName(typed);
          forget();
        }}
        message={problem}
        isBusy={isWaiting || busy[0]}
        onSend={() =>
          attempt(
            () => create(name),
            (isSeen) => isSeen && props.onCreated(),
          )
        }
      />
      <CloseSheet sheet={sheet} onClose={props.onClose} />
    </>
  );
}

import { useState } from 'react';

import { nameIsTaken } from '@/state/lists/createList';
import type { useBusy } from '@/store/components/common/useBusy';

import { NameForm, type NameFormProps } from './NameForm';
import { useAttempt } from './useAttempt';

interface NewNameFormProps extends Pick<NameFormProps, 'sheet' | 'maxLength' | 'keyboardType'> {
  busy: ReturnType<typeof useBusy>;
  /** Whether the names that are taken are still being loaded. */
  isWaiting?: boolean;
  /** The button waits for a name that can be had. Otherwise it says what is wrong with one. */
  isStrict?: boolean;
  /** Gives what to tell the customer where it fails. */
  create: (name: string) => Promise<string | undefined>;
  /** `isSeen` is false if the customer has left the form meanwhile. */
  onCreated: (isSeen: boolean, name: string) => void;
}

export const createTitle = 'Crear lista de favoritos';

/** Makes a list. */
export function NewNameForm(props: NewNameFormProps) {
  const { busy, isWaiting = false, isStrict = false, create, onCreated, ...form } = props;
  const [name, setName] = useState('');
  const { problem, forget, attempt } = useAttempt(busy);
  return (
    <NameForm
      {...form}
      title={createTitle}
      text="Escribe un nombre para tu lista, en ella podrás agregar tus productos favoritos."
      buttonText="Crear lista"
      name={name}
      onChangeName={(typed) => {
        setName(typed);
        forget();
      }}
      message={problem}
      isDisabled={isStrict && (!name.trim() || problem === nameIsTaken)}
      isBusy={isWaiting || busy[0]}
      onSend={() =>
        attempt(
          () => create(name),
          (isSeen) => onCreated(isSeen, name),
        )
      }
    />
  );
}

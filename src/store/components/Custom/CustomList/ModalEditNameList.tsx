/*
 * Lets the customer change the name of a list in a sheet. The typed name is kept in the form's own
 * state and sent through attempt, which gets the failure text from rename, or undefined when it
 * worked. A failure is shown in the form, which stays open for another try, while success is told
 * in a toast.
 */
import { useState } from 'react';

import { useStyles } from '@/framework/styles/useStyles';
import { tell } from '@/framework/toasts/topToasts';
import { renameList } from '@/state/lists/customLists';
import { useListHooks } from '@/state/lists/useListHooks';
import type { CustomListEntry } from '@/state/machines/customList/definition';
import { useBusy } from '@/store/components/common/useBusy';

import { NameForm } from '../SaveToList/NameForm';
import { useAttempt } from '../SaveToList/useAttempt';
import { NameSheet } from './NameSheet';

interface ModalEditNameListProps {
  isShown: boolean;
  list: CustomListEntry;
  onClose: () => void;
}

/**
 * Used twice, for the sheet and for the form inside it.
 */
const title = 'Editar nombre';

export function ModalEditNameList({ isShown, list, onClose }: ModalEditNameListProps) {
  const sheet = useStyles('modal-edit-listName');
  return (
    <NameSheet isOpen={isShown} title={title} sheet={sheet} onClose={onClose}>
      <OtherName list={list} onClose={onClose} />
    </NameSheet>
  );
}

/** Starts anew each time that the sheet opens. */
function OtherName({ list, onClose }: Omit<ModalEditNameListProps, 'isShown'>) {
  const sheet = useStyles('modal-edit-listName');
  const hooks = useListHooks();
  // The list's name is only the starting value: if it changes while the form is open, what was
  // typed stays.
  const [name, setName] = useState(list.name);
  // The pair is shared: useAttempt gets it whole, and the form reads its first part to show that
  // it is busy.
  const busy = useBusy();
  const { problem, forget, attempt } = useAttempt(busy);

  async function rename() {
    const { came } = await renameList(hooks, list.id, name);
    return came === 'answer' ? undefined : 'No pudimos cambiar el nombre. Intenta de nuevo.';
  }
  // Sending is off for a blank name and for one that changes nothing. With "Casa" saved, "Casa "
  // is refused by the trimmed comparison. The plain comparison is needed for a saved name that
  // itself has outer spaces, which its trimmed form wouldn't equal.
  return (
    <NameForm
      sheet={sheet}
      title={title}
      text="Escribe un nuevo nombre para tu lista de favoritos."
      buttonText="Guardar cambios"
      name={name}
      onChangeName={(typed) => {
        // Typing also clears the message of the last attempt, since that spoke of the former name.
        setName(typed);
        forget();
      }}
      placeholder="Nombre de la lista"
      maxLength={20}
      message={problem}
      isDisabled={!name.trim() || name === list.name || name.trim() === list.name}
      isBusy={busy[0]}
      onSend={() =>
        attempt(rename, (isSeen) => {
          // The toast comes even if the form is no longer seen, because the name has changed all
          // the same. Closing depends on isSeen, as onClose shuts whichever modal is open by then.
          tell('El nombre de tu lista de favoritos se cambió correctamente.');
          if (isSeen) onClose();
        })
      }
    />
  );
}

/*
 * Asks before a list is deleted, deletes it and tells the outcome in a toast. The notice's button
 * starts remove through run, and isDeleting goes back to the notice for as long as that lasts.
 */
import { useStyles } from '@/framework/styles/useStyles';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { refuse, tell } from '@/framework/toasts/topToasts';
import { deleteList } from '@/state/lists/customLists';
import { useListHooks } from '@/state/lists/useListHooks';
import type { CustomListEntry } from '@/state/machines/customList/definition';
import { DeletionNotice } from '@/store/components/common/Notice/DeletionNotice';
import { useBusy } from '@/store/components/common/useBusy';

interface ModalDeleteListProps {
  isShown: boolean;
  list: CustomListEntry;
  onClose: () => void;
}

export function ModalDeleteList({ isShown, list, onClose }: ModalDeleteListProps) {
  const sheet = useStyles('custom-list');
  const hooks = useListHooks();
  const [isDeleting, run] = useBusy();

  async function remove() {
    // The watch begins before the request, so that a sign-out during the wait is noticed. No toast
    // then speaks of a list whose owner has left.
    const hasSignedOut = watchForSignOut();
    const { came } = await deleteList(hooks, list.id);
    // Comes before the checks, so the notice closes after success, failure and sign-out alike.
    onClose();
    if (hasSignedOut()) return;
    if (came === 'answer') tell(`Tu lista de favoritos ${list.name} se eliminó correctamente.`);
    else refuse('No pudimos eliminar tu lista. Intenta de nuevo.');
  }
  return (
    <DeletionNotice
      isShown={isShown}
      question="¿Seguro que deseas eliminar esta lista de favoritos?"
      text="Recuerda que esta acción no se puede deshacer y se eliminaran todos los productos agregados."
      sheet={sheet}
      isDeleting={isDeleting}
      onClose={onClose}
      onDelete={() => run(remove)}
    />
  );
}

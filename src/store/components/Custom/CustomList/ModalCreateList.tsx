import { useStyles } from '@/framework/styles/useStyles';
import { tell } from '@/framework/toasts/topToasts';
import { createFromOrder, createNamed, type OrderedItem } from '@/state/lists/createList';
import { useListHooks } from '@/state/lists/useListHooks';
import { useBusy } from '@/store/components/common/useBusy';

import { createTitle, NewNameForm } from '../SaveToList/NewNameForm';
import { NameSheet } from './NameSheet';

interface ModalCreateListProps {
  showModalCreateList: boolean;
  setShowModalCreateList: (isShown: boolean) => void;
  /** The lines of an order: the new list begins with what was bought. */
  data?: OrderedItem[];
}

export function ModalCreateList(props: ModalCreateListProps) {
  const { showModalCreateList, setShowModalCreateList, data } = props;
  const sheet = useStyles('custom-list');
  const hooks = useListHooks();
  // A list goes on being created after the sheet is closed, and until that ends no other can be.
  const busy = useBusy();
  const close = () => setShowModalCreateList(false);
  return (
    <NameSheet isOpen={showModalCreateList} title={createTitle} sheet={sheet} onClose={close}>
      <NewNameForm
        sheet={sheet}
        maxLength={20}
        keyboardType="email-address"
        busy={busy}
        isStrict
        create={(name) => (data ? createFromOrder(hooks, name, data) : createNamed(hooks, name))}
        onCreated={(isSeen, name) => {
          tell(`Tu lista de favoritos ${name} se creó correctamente.`);
          if (isSeen) close();
        }}
      />
    </NameSheet>
  );
}

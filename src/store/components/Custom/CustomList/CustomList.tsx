/*
 * Draws the screen of the customer's favourite lists, or a note asking to sign in. The hook gives
 * one state at a time, and the waiting, failure, empty and filled states each have a branch of
 * their own. Rows and buttons don't change a list themselves: they set which modal is open and,
 * for renaming and deleting, which list it is about. The modals stand outside those branches, so a
 * change of state, such as the first list being created, doesn't unmount them halfway.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { BlockNode, Sheet } from '@/framework/documents';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useStyles } from '@/framework/styles/useStyles';
import { useTabReport } from '@/framework/telemetry/useTabReport';
import { useCustomList } from '@/state/lists/useCustomList';
import type { CustomListEntry } from '@/state/machines/customList/definition';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { icons } from '@/store/components/common/Icons/icons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { List } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';
import { Button, Text } from '@/store/components/common/primitives';

import { Item } from './Item';
import { ModalCreateList } from './ModalCreateList';
import { ModalDeleteList } from './ModalDeleteList';
import { ModalEditNameList } from './ModalEditNameList';
import { ListAltAdd } from './pictures';

interface CustomListNode extends BlockNode {
  props: {
    /** The hook that reads documents. */
    context: string;
    /**
     * The name of a style sheet, which useStyles turns into the sheet that is handed down to the
     * parts of the screen.
     */
    style: string;
  };
}

/** The lists of favourites of who is signed in. */
export function CustomList({ props }: CustomListNode) {
  const isSignedIn = useIsSignedIn();
  // The lists are a component of their own so that its hooks, the reading and the tab report among
  // them, run only while somebody is signed in.
  return isSignedIn ? (
    <OwnLists {...props} />
  ) : (
    <SignInNote text="Inicia sesión para ver tus listas" />
  );
}

function OwnLists({ context, style }: CustomListNode['props']) {
  const sheet = useStyles(style);
  // The cardReading isn't used here: it goes as it is to each row, where useListCard takes it
  // together with the id of the list.
  const { state, lists, isOutdated, retry, cardReading } = useCustomList(context);
  // One value serves all the modals, so no two can be open at once. Undefined means that all are
  // closed.
  const [modal, setModal] = useState<'create' | 'rename' | 'delete'>();
  // The list that a modal is about. It stays while the modal closes.
  const [chosen, setChosen] = useState<CustomListEntry>();
  const create = () => setModal('create');
  const close = () => setModal(undefined);
  // Called once with the modal's name, it gives the callback that a row calls with its list. React
  // applies both updates of a press together, so the modal doesn't open with the list that was
  // chosen before.
  const openFor = (name: 'rename' | 'delete') => (list: CustomListEntry) => {
    setChosen(list);
    setModal(name);
  };
  useTabReport('mylists');

  return (
    <View style={sheet.screenLists}>
      {state === 'waiting' && <AwaitedLists sheet={sheet} />}
      {state === 'failure' && (
        <LoadFailure fillsScreen title="No pudimos cargar tus listas" retry={retry} />
      )}
      {state === 'empty' && <NoLists sheet={sheet} create={create} />}
      {state === 'filled' && (
        <>
          {isOutdated && (
            <RetryNote
              style={sheet.outdatedLists}
              text="No pudimos actualizar tus listas."
              retry={retry}
            />
          )}
          <List
            // Copies, since the entries are changed in place and rows wouldn't notice.
            data={lists.map((list) => ({ ...list }))}
            keyExtractor={({ id }) => id}
            estimatedItemSize={162}
            contentContainerStyle={sheet.listsContent}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => (
              <Item
                data={item}
                reading={cardReading}
                sheet={sheet}
                renameList={openFor('rename')}
                deleteList={openFor('delete')}
              />
            )}
          />
          <AddList sheet={sheet} create={create} />
        </>
      )}
      <ModalCreateList showModalCreateList={modal === 'create'} setShowModalCreateList={close} />
      {chosen && (
        <>
          <ModalEditNameList isShown={modal === 'rename'} list={chosen} onClose={close} />
          <ModalDeleteList isShown={modal === 'delete'} list={chosen} onClose={close} />
        </>
      )}
    </View>
  );
}

/**
 * Stands below the scrolling list and not inside it, so the button stays in reach however many
 * lists there are.
 */
function AddList({ sheet, create }: { sheet: Sheet; create: () => void }) {
  return (
    <FootRoom style={sheet.footLists}>
      <Button style={sheet.addList} onPress={create}>
        <ListAltAdd width={16} height={16} color="#005CA9" stroke="#005CA9" strokeWidth={0} />
        <Text style={sheet.textAddList}>Crea una lista de favoritos</Text>
      </Button>
    </FootRoom>
  );
}

/**
 * Borrows the content and row styles of the real cards, so that the three grey ones stand where
 * the first lists will come.
 */
const AwaitedLists = ({ sheet }: { sheet: Sheet }) => (
  <GreyShapes style={sheet.listsContent}>
    {[1, 2, 3].map((card) => (
      <View key={card} style={sheet.rowCardList}>
        <View style={sheet.awaitedCard} />
      </View>
    ))}
  </GreyShapes>
);

/**
 * Takes the same callback as AddList, so both buttons open the one creation modal. The two are
 * never drawn together, since they belong to different states.
 */
const NoLists = ({ sheet, create }: { sheet: Sheet; create: () => void }) => (
  <View style={sheet.middleLists}>
    <icons.EmptyListIcon />
    <Text style={sheet.titleNoLists} accessibilityRole="header">
      ¡Sin listas!
    </Text>
    <Text style={sheet.textNoLists}>Estas te ayudarán a hacer tus compras rápidamente</Text>
    <Button style={sheet.buttonNoLists} onPress={create}>
      <Text style={sheet.textButtonNoLists}>Crea una lista de favoritos</Text>
    </Button>
  </View>
);

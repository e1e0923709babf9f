/*
 * Lets a customer put a product into one of their lists, or make a new list first. The outer
 * component keeps the choice, the view and the busy state, because it stays mounted while the
 * sheet is closed and so they outlive a closing. Content reads the lists and draws the view that
 * it is told to, and it reports each step back through the callbacks. Making a list leads back to
 * the lists, where one has to be chosen before saving, and a finished save closes the sheet.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { useSelectedCustomList } from '@/state/lists/useSelectedCustomList';
import { FormScroll } from '@/store/components/common/FormFlow/FormScroll';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import { useBusy } from '@/store/components/common/useBusy';

import { CongratsView } from './CongratsView';
import { ListView } from './ListView';
import { NewNameForm } from './NewNameForm';

interface ModalSelectedCustomListProps {
  showModalCustomLists: boolean;
  setShowModalCustomLists: (isShown: boolean) => void;
  /** The SKU to save. */
  itemId: string;
}

type SheetView = 'lists' | 'create' | 'congrats';

/** Saves a product into one of the customer's lists. After that it remembers which one. */
export function ModalSelectedCustomList(props: ModalSelectedCustomListProps) {
  const { showModalCustomLists, setShowModalCustomLists, itemId } = props;
  // How the sheet closes decides whether this survives: a finished save keeps it, so the same list
  // is checked at the next opening, while leaving clears it.
  const [chosenId, setChosenId] = useState<string>();
  const [view, setView] = useState<SheetView>('lists');
  // What was begun goes on after the sheet is closed, and until it ends nothing else can be begun.
  const busy = useBusy();

  // Clearing the choice means that a list made a moment ago appears unchecked, and that the
  // customer picks it themselves.
  function showLists() {
    setChosenId(undefined);
    setView('lists');
  }
  // The view isn't reset here, since the content would change before the customer's eyes. The
  // cleanup in Content does it.
  function leave() {
    setShowModalCustomLists(false);
    setChosenId(undefined);
  }
  // Going back differs from closing in the create view alone, where it leads to the lists.
  return (
    <SheetGround
      isOpen={showModalCustomLists}
      title="Guardar en una lista de favoritos"
      animationType="slide"
      onClose={leave}
      onBack={view === 'create' ? showLists : leave}
    >
      <Content
        itemId={itemId}
        chosenId={chosenId}
        choose={setChosenId}
        view={view}
        setView={setView}
        showLists={showLists}
        busy={busy}
        leave={leave}
        onSaved={() => setShowModalCustomLists(false)}
      />
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </SheetGround>
  );
}

interface ContentProps {
  itemId: string;
  /**
   * Undefined until a list is chosen.
   */
  chosenId?: string;
  choose: (listId?: string) => void;
  view: SheetView;
  setView: (view: SheetView) => void;
  showLists: () => void;
  busy: ReturnType<typeof useBusy>;
  leave: () => void;
  /**
   * Closes the sheet like leave, but keeps the choice.
   */
  onSaved: () => void;
}

/** Starts anew each time that the sheet opens. */
function Content(props: ContentProps) {
  const { itemId, chosenId, choose, view, setView, showLists, busy, leave, onSaved } = props;
  const sheet = useStyles('custom-list');
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { lists, reading, readAgain, saveInto, create } = useSelectedCustomList(itemId);
  // Goes back to the lists only once the sheet is out of sight.
  useEffect(() => () => setView('lists'), [setView]);

  if (view === 'lists') {
    // The bottom inset is added to the height and taken again as padding, so the cap applies to
    // the usable room. With a window of 800 and an inset of 34, 600 is cut to 560 and the sheet is
    // 594 high. With a window of 640 it is 480 + 34 = 514.
    return (
      <View
        style={[
          sheet.listsSheet,
          { height: Math.min(height * 0.75, 560) + bottom, paddingBottom: bottom },
        ]}
      >
        <ListView
          sheet={sheet}
          lists={lists}
          reading={reading}
          readAgain={readAgain}
          chosenId={chosenId}
          choose={choose}
          busy={busy}
          saveInto={saveInto}
          onSaved={onSaved}
          onCreate={() => setView('create')}
        />
        <Close sheet={sheet} onPress={leave} />
      </View>
    );
  }
  // A list that is finished after the customer has left the form must not call showLists, as that
  // would clear what they may have chosen since.
  return (
    <SheetRoom style={sheet.roomAroundBox}>
      <FormScroll style={sheet.boxSave} contentContainerStyle={sheet.boxSaveContent}>
        {view === 'create' ? (
          <NewNameForm
            sheet={sheet}
            isWaiting={reading === 'running'}
            busy={busy}
            create={create}
            onCreated={(isSeen) => isSeen && showLists()}
          />
        ) : (
          <CongratsView sheet={sheet} />
        )}
        <Close sheet={sheet} onPress={view === 'create' ? showLists : leave} />
      </FormScroll>
    </SheetRoom>
  );
}

const Close = ({ sheet, onPress }: { sheet: Sheet; onPress: () => void }) => (
  <Button style={sheet.closeSave} accessibilityLabel="Cerrar" onPress={onPress}>
    <icons.ExitIcon />
  </Button>
);

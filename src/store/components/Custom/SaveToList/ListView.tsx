import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { tell } from '@/framework/toasts/topToasts';
import { truncate } from '@/framework/utilities/truncate';
import type { Reading } from '@/framework/requests/useReading';
import type { CustomListEntry } from '@/state/machines/customList/definition';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { icons } from '@/store/components/common/Icons/icons';
import { List } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import type { useBusy } from '@/store/components/common/useBusy';

import { useAttempt } from './useAttempt';

interface ListViewProps {
  sheet: Sheet;
  lists: CustomListEntry[];
  reading: Reading;
  readAgain: () => void;
  chosenId?: string;
  choose: (listId: string) => void;
  busy: ReturnType<typeof useBusy>;
  /** Gives what to tell the customer where it fails. */
  saveInto: (listId?: string) => Promise<string | undefined>;
  onSaved: () => void;
  onCreate: () => void;
}

/** The customer's lists, of which one gets the product. */
export function ListView(props: ListViewProps) {
  const { sheet, lists, reading, readAgain, onCreate } = props;
  return (
    <>
      <View style={sheet.headSave}>
        <Text style={sheet.titleSave} accessibilityRole="header">
          Tus Listas
        </Text>
        {lists.length > 0 && (
          <Text style={sheet.textSave}>
            Selecciona una o varias listas para guardar tu producto.
          </Text>
        )}
      </View>
      {lists.length > 0 ? (
        <Lists {...props} />
      ) : reading === 'running' ? (
        <GreyShapes style={sheet.rowsRoom}>
          <View style={sheet.awaitedList} />
          <View style={sheet.awaitedList} />
          <View style={sheet.awaitedList} />
        </GreyShapes>
      ) : reading === 'failed' ? (
        <View style={sheet.withoutLists}>
          <LoadFailure title="No pudimos cargar tus listas" retry={readAgain} />
        </View>
      ) : (
        <View style={sheet.withoutLists}>
          <icons.EmptyListIcon />
          <Text style={sheet.titleWithoutLists}>Aún no tienes listas</Text>
          <Button style={sheet.buttonSave} onPress={onCreate}>
            <Text style={sheet.textButtonSave}>Crear una nueva lista</Text>
          </Button>
        </View>
      )}
    </>
  );
}

function Lists(props: ListViewProps) {
  const { sheet, lists, reading, chosenId, busy, saveInto, onSaved } = props;
  const { problem, forget, attempt } = useAttempt(busy);
  const [isBusy] = busy;
  const chosen = lists.find(({ id }) => id === chosenId);

  const save = () =>
    attempt(
      () => saveInto(chosen?.id),
      (isSeen) => {
        tell('Producto añadido exitosamente');
        if (isSeen) onSaved();
      },
    );
  return (
    <>
      {reading === 'failed' && (
        <RetryNote
          style={sheet.staleLists}
          text="No pudimos actualizar tus listas."
          retry={props.readAgain}
        />
      )}
      <View style={sheet.rowsRoom} accessibilityRole="radiogroup" accessibilityLabel="Tus Listas">
        <List
          data={lists}
          extraData={[chosenId, isBusy]}
          keyExtractor={({ id }) => id}
          renderItem={({ item: { id, name } }) => (
            <Row
              sheet={sheet}
              name={name}
              isChosen={id === chosenId}
              // While a product is being saved no other list can be chosen.
              isDisabled={isBusy}
              onPress={() => {
                props.choose(id);
                forget();
              }}
            />
          )}
        />
      </View>
      <View style={sheet.footSave}>
        <Button style={sheet.buttonNewList} onPress={props.onCreate}>
          <icons.AddIcon color={sheet.iconAddNewList?.color} />
          <Text style={sheet.textNewList}>Crear una lista nueva</Text>
        </Button>
        <Button
          style={sheet.buttonSave}
          accessibilityLabel="Agregar y guardar"
          isLoading={isBusy || reading === 'running'}
          onPress={save}
        >
          <Text style={sheet.textButtonSave}>Agregar y guardar</Text>
        </Button>
        <LiveText style={sheet.problemSave}>{problem}</LiveText>
      </View>
    </>
  );
}

interface RowProps {
  sheet: Sheet;
  name: string;
  isChosen: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

const Row = ({ sheet, name, isChosen, isDisabled, onPress }: RowProps) => (
  <Button
    style={[sheet.rowList, isChosen && sheet.rowListChosen]}
    accessibilityRole="radio"
    accessibilityLabel={name}
    aria-checked={isChosen}
    disabled={isDisabled}
    onPress={onPress}
  >
    <Text style={sheet.nameList} numberOfLines={1}>
      {truncate(name, 25)}
    </Text>
    <View style={[sheet.markList, isChosen && sheet.markListChosen]}>
      {isChosen && <icons.IconCheck width={12} height={12} />}
    </View>
  </Button>
);

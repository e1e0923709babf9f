/*
 * Draws the card of one favourites list, with its picture, name, count and buttons. Item joins
 * what the screen passes with what useListCard gives for the list's id, and ListCard draws the
 * result without reading anything about the list itself. Opening navigates from here, while
 * renaming and deleting only hand the list back to the screen, whose modals do the work.
 */
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { truncate } from '@/framework/utilities/truncate';
import { type CardReading, useListCard } from '@/state/lists/useListCard';
import type { CustomListEntry } from '@/state/machines/customList/definition';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { ImageOr } from '@/store/components/common/primitives/ImageOr';

import { EditAddress } from '../Address/pictures';
import { ProductPicture } from '../ProductCard/ProductPicture';
import { AddItemList } from './pictures';

/**
 * Whatever useListCard returns becomes a prop of the card, so a change to its result shows up here
 * as a type error.
 */
interface ListCardProps extends ReturnType<typeof useListCard> {
  data: CustomListEntry;
  sheet: Sheet;
  /**
   * The list handed over is the copy that the row holds, so the modal begins with the same name
   * that the card shows.
   */
  renameList: (list: CustomListEntry) => void;
  deleteList: (list: CustomListEntry) => void;
}

/**
 * Leaves out what the hook supplies. If the hook gains a field, add it to this Omit, or callers of
 * Item will be asked for it.
 */
interface ItemProps extends Omit<ListCardProps, 'count' | 'picture'> {
  reading: CardReading;
}

/** One of the customer's lists. */
export const Item = ({ reading, ...props }: ItemProps) => (
  <ListCard {...props} {...useListCard(props.data.id, reading)} />
);

/**
 * The dividing line is drawn for a count of exactly 0, so not while the count is still undefined.
 * The visible name is cut with a limit of 18, but the accessibility labels carry it whole.
 */
export function ListCard(props: ListCardProps) {
  // The picture has three cases. A source is drawn as a button that opens the list, null gives the
  // frame with the drawing for adding, and undefined gives the frame with nothing in it.
  const { data, count, picture, sheet, renameList, deleteList } = props;
  const { Navigation } = useCommons();
  // Shared by the picture and the "Ver lista" button, so both lead to the same place: an id of 42
  // opens /list/42.
  const open = () => Navigation.linkTo(`/list/${data.id}`);
  return (
    // A list measures its rows without their margins.
    <View style={sheet.rowCardList}>
      <View style={sheet.cardList}>
        <View style={sheet.headCardList}>
          {picture ? (
            <Button accessibilityLabel={`Abrir ${data.name}`} hitSlop={30} onPress={open}>
              <ProductPicture src={picture} width={64} height={64} />
            </Button>
          ) : (
            <ImageOr width={64} height={64}>
              {picture === null && (
                <AddItemList
                  width={22}
                  height={22}
                  color="#005CA9"
                  stroke="#005CA9"
                  strokeWidth={0.5}
                />
              )}
            </ImageOr>
          )}
          <View style={sheet.textsCardList}>
            <Text style={sheet.nameCardList}>{truncate(data.name, 18)}</Text>
            <Text style={sheet.countCardList}>{sayCount(count)}</Text>
          </View>
        </View>
        {count === 0 && <View style={sheet.lineCardList} />}
        <View style={sheet.buttonsCardList}>
          <Button
            style={sheet.buttonOpenList}
            accessibilityLabel={`Ver lista ${data.name}`}
            onPress={open}
          >
            <Text style={sheet.textButtonOpenList}>Ver lista</Text>
          </Button>
          <Button
            style={sheet.buttonEditList}
            accessibilityLabel={`Cambiar el nombre de ${data.name}`}
            onPress={() => renameList(data)}
          >
            <EditAddress width={26} height={26} color={sheet.editListIcon?.color} />
          </Button>
          <Button
            style={sheet.buttonDeleteList}
            accessibilityLabel={`Eliminar ${data.name}`}
            onPress={() => deleteList(data)}
          >
            <icons.Delete color={sheet.deleteListIcon?.color} width={18} height={20} />
          </Button>
        </View>
      </View>
    </View>
  );
}

/** Nothing until it is known. */
const sayCount = (count?: number) =>
  count === undefined ? ' ' : count > 0 ? `${count} productos` : 'Sin productos';

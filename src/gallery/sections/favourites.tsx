/*
 * Shows the parts that deal with lists of favourites: naming, choosing, editing and deleting a
 * list, and the products saved in one. Factories make a component for each state of the name form,
 * the list chooser and the add-to-cart bar. Typed names and the chosen list live in local state,
 * while the actions given here do nothing or return a fixed answer. The modals are wrapped by
 * opening, which tells them when to show and how to close.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { picture } from '@/content/pictures';
import type { Reading } from '@/framework/requests/useReading';
import { AddToCartList } from '@/store/components/Custom/CustomList/AddToCartList';
import { CongratsView } from '@/store/components/Custom/SaveToList/CongratsView';
import { ListCard } from '@/store/components/Custom/CustomList/Item';
import { ListProducts } from '@/store/components/Custom/CustomList/ListProducts';
import { ListView } from '@/store/components/Custom/SaveToList/ListView';
import { ModalCreateList } from '@/store/components/Custom/CustomList/ModalCreateList';
import { ModalDeleteList } from '@/store/components/Custom/CustomList/ModalDeleteList';
import { ModalEditNameList } from '@/store/components/Custom/CustomList/ModalEditNameList';
import { NameForm, type NameFormProps } from '@/store/components/Custom/SaveToList/NameForm';
import { useBusy } from '@/store/components/common/useBusy';

import { opening } from '../opening';
import type { Section } from '../Section';
import { egg, rice, soldOut } from './productCards';

/**
 * The name is taken out of the props because it only seeds the state; left among them, it would be
 * spread over the typed text and freeze the field. The other props come last, so isBusy: true
 * beats the default false.
 */
const nameForm = ({ name = '', ...props }: Partial<NameFormProps>) =>
  function TypedName() {
    const sheet = useStyles('custom-list');
    const [typed, setTyped] = useState(name);
    return (
      <NameForm
        sheet={sheet}
        title="Crear lista de favoritos"
        text="Escribe un nombre para tu lista, en ella podrás agregar tus productos favoritos."
        buttonText="Crear lista"
        name={typed}
        onChangeName={setTyped}
        isBusy={false}
        onSend={() => {}}
        {...props}
      />
    );
  };

/**
 * The state is the sole difference between the two bars. Their one sku carries 'failed' as its
 * finding, so the bar is given no product details in either case.
 */
const bar = (state: 'waiting' | 'filled') =>
  function Bar() {
    // The const assertion keeps 'failed' as a literal type; without it the type would widen to
    // string.
    const skus = [{ skuId: '9001', found: 'failed', mayBeExpress: false } as const];
    const actions = { buy: async () => {}, emptyList: async () => {} };
    return <AddToCartList style="custom-list" list={{ state, skus, ...actions }} />;
  };

/** Two products that have come, a sold-out one, one on its way, two that couldn't be had and one that isn't sold. */
function SavedProducts() {
  // Undefined stands for the product still on its way and is distinct from 'failed', which is an
  // answer.
  const findings = [rice, egg, soldOut, undefined, 'failed', 'failed', 'unsold'] as const;
  // The place becomes the skuId, '0' to '6', so the two failed entries stay apart though their
  // findings are equal.
  const skus = findings.map((found, place) => ({ skuId: `${place}`, found, mayBeExpress: false }));
  const actions = { retry: () => {}, removeProduct: async () => {} };
  return (
    <View style={{ height: 900 }}>
      <ListProducts style="custom-list" list={{ skus, isOutdated: false, ...actions }} />
    </View>
  );
}

const names = ['Mercado de la semana', 'Asado del domingo con los primos', 'Loncheras'];
/**
 * A name doubles as the id, so the names above must differ from each other.
 */
const ownLists = names.map((name) => ({ id: name, name }));

/**
 * The lists and the reading vary separately: 'failed' with lists shows ones read earlier, while
 * 'failed' with none shows that there was nothing to fall back on. Without a second argument the
 * reading counts as done.
 */
const savingInto = (lists: typeof ownLists, reading: Reading = 'done') =>
  function SavingInto() {
    const sheet = useStyles('custom-list');
    // The second list starts out chosen. With no lists the optional access gives undefined, so
    // nothing is chosen.
    const [chosenId, choose] = useState(lists[1]?.id);
    return (
      <View style={{ height: 440 }}>
        <ListView
          sheet={sheet}
          lists={lists}
          reading={reading}
          readAgain={() => {}}
          chosenId={chosenId}
          choose={choose}
          busy={useBusy()}
          saveInto={async () => 'Este producto ya esta agregado en la lista'}
          onSaved={() => {}}
          onCreate={() => {}}
        />
      </View>
    );
  };

/**
 * A count of 0 with a null picture means a list known to be empty; undefined for both means one
 * not read yet. Keep the two apart, as the cards exist to show that difference.
 */
function Cards() {
  const sheet = useStyles('custom-list');
  // Destructuring relies on the names holding at least three entries, which is also what the
  // non-null marks below assert.
  const [fullList, emptyList, unreadList] = ownLists;
  const actions = { sheet, renameList: () => {}, deleteList: () => {} };
  return (
    <>
      <ListCard {...actions} data={fullList!} count={14} picture={picture('granos')} />
      <ListCard {...actions} data={emptyList!} count={0} picture={null} />
      <ListCard {...actions} data={unreadList!} count={undefined} picture={undefined} />
    </>
  );
}

const Congrats = () => <CongratsView sheet={useStyles('custom-list')} />;

/**
 * The edit and delete modals both work on the first list, so its name is the one they are given.
 */
export const favourites: Section = {
  title: 'Listas de favoritos',
  pieces: {
    'NameForm, vacío': nameForm({ isDisabled: true }),
    'NameForm, con un nombre que ya existe': nameForm({
      name: 'Mercado de la semana',
      message: 'Existe una lista con el mismo nombre',
    }),
    'NameForm, ocupado': nameForm({ name: 'Asado', isBusy: true }),
    'ListView, con listas': savingInto(ownLists),
    'ListView, con listas de antes': savingInto(ownLists, 'failed'),
    'ListView, cargando': savingInto([], 'running'),
    'ListView, sin listas': savingInto([]),
    'ListView, sin respuesta': savingInto([], 'failed'),
    CongratsView: Congrats,
    'ListCard, con productos, vacía y sin leer': Cards,
    ModalCreateList: opening(({ isShown, close }) => (
      <ModalCreateList showModalCreateList={isShown} setShowModalCreateList={close} />
    )),
    ModalEditNameList: opening(({ isShown, close }) => (
      <ModalEditNameList isShown={isShown} list={ownLists[0]!} onClose={close} />
    )),
    ModalDeleteList: opening(({ isShown, close }) => (
      <ModalDeleteList isShown={isShown} list={ownLists[0]!} onClose={close} />
    )),
    ListProducts: SavedProducts,
    'AddToCartList, esperando': bar('waiting'),
    'AddToCartList, con productos': bar('filled'),
  },
};

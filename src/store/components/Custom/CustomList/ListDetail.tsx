/*
 * Shows the products of one list under a header that bears its name and count. The hook's result
 * is a single object whose state picks the body: skeletons, a failure with a retry, a note for a
 * missing list, an empty view or the products. The same object goes to ListProducts and
 * AddToCartList, so header, body and foot speak of one reading. Without a sign-in, only the header
 * with its default name and a note are drawn.
 */
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useStyles } from '@/framework/styles/useStyles';
import { truncate } from '@/framework/utilities/truncate';
import { type ListDetailData, useListDetail } from '@/state/lists/useListDetail';
import { useOpenStore } from '@/state/storeSwitch/useOpenStore';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { icons } from '@/store/components/common/Icons/icons';
import { ScreenNote } from '@/store/components/common/Notice/ScreenNote';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';
import { Link, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

import { EmptyCart } from '../Cart/EmptyCart';
import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { columnsFor } from '../ProductList/ProductGrid';
import { ProductSkeletons } from '../ProductList/Skeleton';
import { AddToCartList } from './AddToCartList';
import { cardHeight, ListProducts } from './ListProducts';

interface ListDetailNode extends BlockNode {
  props: {
    style: string;
    /** The hook that reads documents. */
    contextDetail: string;
  };
}

/** The products of the list that the route names. */
export function ListDetail({ props }: ListDetailNode) {
  const isSignedIn = useIsSignedIn();
  // String makes the id a text whatever the route holds, a number included, so it can serve both
  // as the key and as the hook's argument.
  const listId = String(useCommons().Navigation.route()?.params?.listId);
  // The key makes React mount a new OwnList when the route names another list, so no state of the
  // former list is carried over.
  if (isSignedIn) return <OwnList key={listId} listId={listId} {...props} />;
  return (
    <>
      <Header />
      <SignInNote text="Inicia sesión para ver tus listas" />
    </>
  );
}

function OwnList({ listId, style, contextDetail }: ListDetailNode['props'] & { listId: string }) {
  const sheet = useStyles(style);
  const list = useListDetail(listId, contextDetail);
  useOpenStore();
  // The foot is left out only for a missing list. While waiting, after a failure and for an empty
  // list it is still drawn, so AddToCartList has to cope with a list in those states.
  return (
    <View style={sheet.containerListDetail}>
      <Header name={list.name} subTitle={countIn(list)} />
      <View style={sheet.containerMain}>
        {list.state === 'waiting' && (
          <ProductSkeletons count={8} columns={columnsFor()} height={cardHeight} />
        )}
        {list.state === 'failure' && (
          <LoadFailure fillsScreen title="No pudimos cargar tu lista" retry={list.retry} />
        )}
        {list.state === 'missing' && <MissingList />}
        {list.state === 'empty' && <EmptyList />}
        {list.state === 'filled' && <ListProducts list={list} style={style} />}
      </View>
      {list.state !== 'missing' && <AddToCartList list={list} style={style} />}
    </View>
  );
}

/**
 * The default name stands in for undefined, as when nobody is signed in and no props are given.
 * The limit of 18 is the same as on the cards of the lists.
 */
const Header = ({ name = 'Mi lista', subTitle }: { name?: string; subTitle?: string }) => (
  <HeaderCustom
    componentName="header-custom"
    props={{
      style: 'header-plp',
      headerTitle: truncate(name, 18),
      subTitle,
      iconLeftLogicGoBack: true,
      iconNameLeft: 'BackIcon',
      iconCart: true,
    }}
  />
);

/**
 * While waiting, the words stand without a number, so the line has its place and "ítems añadidos"
 * later becomes "12 ítems añadidos". The number counts all the skus, also those that failed to
 * load or aren't sold here. A failed or missing list gets no subtitle.
 */
function countIn({ state, skus }: ListDetailData): string | undefined {
  if (state === 'waiting') return 'ítems añadidos';
  return state === 'filled' || state === 'empty' ? `${skus.length} ítems añadidos` : undefined;
}

const emptyList = {
  title: '¡Tu lista está vacía!',
  subtitle: 'Agrega tus productos favoritos y compra rápidamente',
  pathButton: '',
};

/**
 * Borrows the empty view of the cart with texts of its own. Its sheet is named here and doesn't
 * come from the props of the screen.
 */
const EmptyList = () => <EmptyCart texts={emptyList} sheet={useStyles('product-list-cart')} />;

/** Stands in the place of a list that was deleted, or is somebody else's: a link can name any. */
const MissingList = () => (
  <ScreenNote
    Drawing={icons.EmptyListIcon}
    title="No encontramos esta lista"
    text="Puede que la hayas eliminado o que sea de otra cuenta."
  >
    <Link href="/home/lists" style={{ container: mainButton }}>
      <Text style={mainButtonText}>Ver mis listas</Text>
    </Link>
  </ScreenNote>
);

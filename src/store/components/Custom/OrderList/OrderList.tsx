import { View } from 'react-native';

import { RefreshControl } from '@/device/refreshControl';
import type { BlockNode, Sheet } from '@/framework/documents';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useStyles } from '@/framework/styles/useStyles';
import { useTabReport } from '@/framework/telemetry/useTabReport';
import { useOrderList } from '@/state/orders/useOrderList';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { List } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';

import { Filters } from './Filters';
import { Item } from './Item';
import { NoOrders } from './NoOrders';

interface OrderListNode extends BlockNode {
  props: { style: string };
}

/** What the customer has bought from the chain, wherever that was. */
export function OrderList({ props }: OrderListNode) {
  const isSignedIn = useIsSignedIn();
  useTabReport('myorders');
  return isSignedIn ? (
    <OwnOrders {...props} />
  ) : (
    <SignInNote text="Inicia sesión para ver tus pedidos" />
  );
}

function OwnOrders({ style }: OrderListNode['props']) {
  const sheet = useStyles(style);
  const list = useOrderList();
  const { state, orders, filter, isRefreshing, refresh } = list;
  const listStyle = useFootRoom(sheet.containerFlatList);

  if (state === 'failure') {
    return <LoadFailure fillsScreen title="No pudimos cargar tus pedidos" retry={refresh} />;
  }
  if (state === 'empty') return <NoOrders sheet={sheet} />;
  return (
    <View style={sheet.containerMain}>
      <List
        data={orders}
        // Shops number their purchases each by itself. A place in the list would change with the filter.
        keyExtractor={({ orderId, orderMedia, date, orderTotal }) =>
          [orderId, orderMedia, date, orderTotal].join()
        }
        estimatedItemSize={267}
        renderItem={({ item }) => <Item order={item} sheet={sheet} />}
        ListHeaderComponent={<Filters {...list} sheet={sheet} />}
        ListEmptyComponent={
          state === 'waiting' ? (
            <AwaitedOrders sheet={sheet} />
          ) : (
            <NoOrders sheet={sheet} filter={filter} />
          )
        }
        contentContainerStyle={listStyle}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            title="Cargando..."
            colors={[sheet.activityIndicator?.color]}
            tintColor={sheet.activityIndicator?.color}
          />
        }
      />
    </View>
  );
}

const AwaitedOrders = ({ sheet }: { sheet: Sheet }) => (
  <GreyShapes>
    {[1, 2, 3].map((card) => (
      <View key={card} style={sheet.rowCard}>
        <View style={sheet.awaitedCard} />
      </View>
    ))}
  </GreyShapes>
);

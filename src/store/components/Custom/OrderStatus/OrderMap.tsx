import { View } from 'react-native';

import { windowSize } from '@/device/window';
import { useStyles } from '@/framework/styles/useStyles';
import { Text } from '@/store/components/common/primitives';

import { CourierPage } from './CourierPage';
import { DeliveryPromise } from './DeliveryPromise';

interface OrderMapProps {
  /** The address of the map, as `readPage` gives it. */
  urlMap?: string;
  /** When an order of the express store was paid. The main store doesn't promise any within minutes. */
  dateAuthorized?: string;
  /** Between which hours it comes, where that is known. */
  deliveryTimeOrder?: string;
}

/** The map with the order's place on it, and when it comes. */
export function OrderMap({ urlMap, dateAuthorized, deliveryTimeOrder }: OrderMapProps) {
  const sheet = useStyles('orderStatusNorvanta');
  return (
    <View style={{ height: windowSize().height * 0.4 }}>
      <CourierPage url={urlMap} title="Mapa del pedido" failure="No pudimos cargar el mapa">
        {dateAuthorized && <DeliveryPromise key={dateAuthorized} paid={dateAuthorized} />}
        {deliveryTimeOrder ? (
          <View style={sheet.mainShippingTimeContainer} pointerEvents="none">
            <View style={sheet.shippingTimeContainer}>
              <Text style={sheet.deliveryTimeText}>{deliveryTimeOrder}</Text>
              <Text style={sheet.deliveryTimeSubtitle}>Hora de entrega</Text>
            </View>
          </View>
        ) : null}
      </CourierPage>
    </View>
  );
}

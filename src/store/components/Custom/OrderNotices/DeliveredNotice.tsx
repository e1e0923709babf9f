import { Fragment, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { readTime } from '@/state/orders/times';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Text } from '@/store/components/common/primitives';

import { OrderNotice, sheetNames, small, type StoreNotices, useIsSmallScreen } from './OrderNotice';

interface FactsProps {
  store: StoreNotices;
  orderId: string;
  /** How long its steps took, as far as they have an end. */
  minutes?: number;
  /** When it came, as the courier tells it; missing where nobody knows. */
  end?: string;
  /** Is called once the customer sees the notice. */
  onOpen?: () => void;
}

const dividers: Record<StoreNotices, string> = {
  ordersStatuses: 'divider-vrumo-store',
  orderStateCopyNorvanta: 'divider-norvanta-store',
};

/** Tells that an order has come, and when. */
export const DeliveredNotice = ({ onClose, ...facts }: FactsProps & { onClose: () => void }) => (
  <OrderNotice store={facts.store} about="Delivered" onClose={onClose}>
    <Facts {...facts} />
  </OrderNotice>
);

/** Is mounted only when the notice opens, which may have to wait for another one. */
function Facts({ store, orderId, minutes, end, onOpen }: FactsProps) {
  const sheet = useStyles(sheetNames[store].Delivered);
  const isSmall = useIsSmallScreen();
  const arrival = readTime(end);
  // Without the hour of the arrival the last step is missing in it.
  const took = arrival && minutes;
  const tellOpening = useEffectEvent(() => onOpen?.());
  useEffect(() => void tellOpening(), []);

  const facts = [
    {
      title: 'Pedido',
      text: orderId,
      styles: [sheet.orderIdContainer, sheet.textOrderIdTitle, sheet.textOrderId],
    },
    !!took && {
      title: 'Tiempo de entrega',
      text: `${took} minutos`,
      styles: [sheet.deliveredTimeContainer, sheet.deliveredTimeTitle, sheet.deliveredTimeText],
    },
    arrival && {
      title: 'Hora de entrega',
      text: hourOf(arrival),
      styles: [sheet.deliveredHourContainer, sheet.deliveredHourTitle, sheet.deliveredHourText],
    },
    arrival && {
      title: 'Fecha de entrega',
      text: dayOf(arrival),
      styles: [sheet.deliveredDateContainer, sheet.deliveredDateTitle, sheet.deliveredDateText],
    },
  ].filter((fact) => fact !== false && fact !== undefined);

  return (
    <View style={sheet.containerContentInfo}>
      {facts.map(({ title, text, styles: [container, titleStyle, textStyle] }, index) => (
        <Fragment key={title}>
          {index > 0 && <DividerLine style={dividers[store]} />}
          <View style={container}>
            <Text style={[titleStyle, isSmall && small.text]}>{title}</Text>
            <Text style={[textStyle, isSmall && small.text]}>{text}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The hour of a time, such as "03:05 P.M.": that after midnight is 00. */
function hourOf(date: Date): string {
  const hours = date.getHours();
  const hour = twoDigits(hours > 12 ? hours - 12 : hours);
  return `${hour}:${twoDigits(date.getMinutes())} ${hours < 12 ? 'A.M.' : 'P.M.'}`;
}

const dayOf = (date: Date): string =>
  [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join('/');

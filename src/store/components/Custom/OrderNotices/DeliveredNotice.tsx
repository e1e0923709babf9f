import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { readTime } from '@/state/orders/times';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Text } from '@/store/components/common/primitives';

import { OrderNotice, sheetNames, small, type StoreNotices, useIsSmallScreen } from './OrderNotice';

interface DeliveredNoticeProps {
  store: StoreNotices;
  orderId: string;
  /** How long it took. */
  minutes?: number;
  /** When it came, as the courier tells it. */
  end?: string;
  onClose: () => void;
}

const dividers: Record<StoreNotices, string> = {
  ordersStatuses: 'divider-vrumo-store',
  orderStateCopyNorvanta: 'divider-norvanta-store',
};

/** Tells that an order has come, and when. */
export function DeliveredNotice({ store, orderId, minutes, end, onClose }: DeliveredNoticeProps) {
  const sheet = useStyles(sheetNames[store].Delivered);
  const isSmall = useIsSmallScreen();
  const [openedAt] = useState(() => new Date());
  const arrival = readTime(end) ?? openedAt;

  const facts = [
    {
      title: 'Pedido',
      text: orderId,
      styles: [sheet.orderIdContainer, sheet.textOrderIdTitle, sheet.textOrderId],
    },
    minutes !== undefined && {
      title: 'Tiempo de entrega',
      text: `${minutes} minutos`,
      styles: [sheet.deliveredTimeContainer, sheet.deliveredTimeTitle, sheet.deliveredTimeText],
    },
    {
      title: 'Hora de entrega',
      text: hourOf(arrival),
      styles: [sheet.deliveredHourContainer, sheet.deliveredHourTitle, sheet.deliveredHourText],
    },
    {
      title: 'Fecha de entrega',
      text: dayOf(arrival),
      styles: [sheet.deliveredDateContainer, sheet.deliveredDateTitle, sheet.deliveredDateText],
    },
  ].filter((fact) => fact !== false);

  return (
    <OrderNotice store={store} about="Delivered" onClose={onClose}>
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
    </OrderNotice>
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

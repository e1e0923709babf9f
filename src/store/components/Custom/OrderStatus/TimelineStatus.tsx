import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnswer } from '@/framework/navigation/useAnswer';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { type CourierStatus, readPage } from '@/state/tracking/courier';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { colours } from '@/theme/looks';

import { CourierPage } from './CourierPage';

interface TimelineStatusProps {
  orderId: string;
  /** The steps of the order, as soon as they are known: the page needs room for each. */
  orderStates?: CourierStatus[];
}

const failure = 'No pudimos cargar los pasos de tu pedido';

/** What has happened to an order, and what is still to come. */
export function TimelineStatus({ orderId, orderStates }: TimelineStatusProps) {
  const { hooks } = useExtension();
  const [attempt, setAttempt] = useState(1);
  const { answer: url, came } = useAnswer({
    about: [orderId, attempt].join(),
    ask: () => readPage(hooks, 'useGetTimelineStatus', orderId),
  });
  if (came === 'refusal') return null;
  const minHeight = orderStates ? 60 + 65 * orderStates.length : 61;
  return (
    <View style={[styles.box, { minHeight }]}>
      {came === 'nothing' ? (
        <LoadFailure title={failure} retry={() => setAttempt(attempt + 1)} />
      ) : (
        <CourierPage url={url} title="Pasos del pedido" failure={failure} isStill />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 8, padding: 20, borderRadius: 12, backgroundColor: colours.ground },
});

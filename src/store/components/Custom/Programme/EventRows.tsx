import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Text } from '@/store/components/common/primitives';

interface EventRowsProps {
  styles: Sheet;
  isLoading: boolean;
  /** The events; there may be none. */
  children?: ReactNode[];
}

/** The body of a tab of events. */
export function EventRows({ styles, isLoading, children }: EventRowsProps) {
  if (isLoading) {
    return (
      <GreyShapes style={styles.containerEventImage}>
        <View style={[styles.eventImage, styles.awaitedEvent]} />
        <View style={[styles.buttonTermsAndCond, styles.awaitedEvent]} />
      </GreyShapes>
    );
  }
  if (children?.length) return children;
  return (
    <View style={styles.emptyEventsContainer}>
      <icons.EmptyRaffleIcon />
      <Text style={styles.emptyEventsTitle}>No hay sorteos vigentes</Text>
      <Text style={styles.emptyEventsText}>¡Pronto tendremos nuevos eventos para ti!</Text>
    </View>
  );
}

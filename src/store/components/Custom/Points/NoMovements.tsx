/*
 * Chooses what stands where the list has no rows: a failure, an empty result, grey shapes or a
 * word about having no movements yet. The checks run in that order and the first that fits wins,
 * so each later one may rely on the earlier ones being false. It needs the reading of the balance
 * as well, because the last two texts differ by whether the member has points.
 */
import { View } from 'react-native';

import type { Reading } from '@/framework/requests/useReading';
import { useStyles } from '@/framework/styles/useStyles';
import type { AllPoints } from '@/state/points/readPoints';
import type { useTransactions } from '@/state/points/useTransactions';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { EmptyPointsIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';

import { EmptyScreen } from '../Programme/EmptyScreen';

interface NoMovementsProps extends Pick<
  ReturnType<typeof useTransactions>,
  'reading' | 'readAgain' | 'hasAny' | 'isFiltering'
> {
  /**
   * The answer is missing while the balance has not been read, or could not be.
   */
  total: { reading: Reading; answer?: AllPoints };
}

/** Says in the place of movements why there are none. */
export function NoMovements({ total, hasAny, isFiltering, ...movements }: NoMovementsProps) {
  const { reading, readAgain } = movements;
  const sheet = useStyles('qp-points');
  // A failure comes first, so that it is not taken for an empty result.
  if (reading === 'failed') {
    return <LoadFailure title="No pudimos cargar tus movimientos" retry={readAgain} />;
  }
  // There are movements, but none within the chosen filter. While a new filter is being applied
  // this would be premature, so the grey shapes show instead.
  if (hasAny && !isFiltering) return <EmptyScreen title="No hay resultados" share={0.3} />;
  // The balance is awaited too, since its points decide the text below. Room for the filters is
  // kept only during the first kind of wait; a balance or a filter that is awaited adds no such
  // shape.
  if (isFiltering || reading === 'running' || total.reading === 'running') {
    // Without an answer the comparison with 0 below is false, so a balance that failed leads to
    // the text about three months and does not claim that there are no points.
    return (
      <GreyShapes>
        {reading === 'running' && <View style={sheet.awaitedFilters} />}
        <View style={sheet.awaitedMovement} />
        <View style={sheet.awaitedMovement} />
        <View style={sheet.awaitedMovement} />
      </GreyShapes>
    );
  }
  // A member may have points that are older than the movements of the last three months.
  return total.answer?.points === 0 ? (
    <EmptyScreen
      Drawing={EmptyPointsIcon}
      title="¡Aún no tienes puntos!"
      description="Compra y acumula puntos para poder redimirlos."
    />
  ) : (
    <EmptyScreen Drawing={EmptyPointsIcon} title="No tienes movimientos en los últimos 3 meses" />
  );
}

import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { useAvailablePoints } from '@/state/points/useAvailablePoints';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';

import { MyAvailablePoints } from './MyAvailablePoints';

/** The member's points, above what they can do with them. It asks for them itself, and says when they can't be had. */
export function AvailablePoints() {
  const sheet = useStyles('qp-events-styles');
  const { reading, points, readAgain } = useAvailablePoints();
  if (reading === 'failed') {
    return (
      <RetryNote style={sheet.failedPoints} text="No pudimos cargar tus puntos" retry={readAgain} />
    );
  }
  if (points === undefined) {
    return (
      <GreyShapes style={sheet.pointsContainer}>
        <View style={sheet.awaitedPoints} />
      </GreyShapes>
    );
  }
  return <MyAvailablePoints availablePoints={points} styles={sheet} />;
}

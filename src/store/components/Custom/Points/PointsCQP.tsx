/*
 * Shows two cards side by side in code and look, one for the points gathered and one for those
 * about to expire. PointsCQP supplies the icon, title, colour and number of each, and CardPoints
 * lays them out. The date is written from the day of the month, the capitalised Spanish month and
 * the year.
 */
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { capitalizeWords } from '@/framework/utilities/capitalizeWords';
import { months } from '@/framework/utilities/months';
import { formatPoints } from '@/state/points/formatPoints';
import type { AllPoints } from '@/state/points/readPoints';
import { StoreIcons } from '@/store/components/common/Icons/StoreIcons';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

/** The points that the member has, and those of them that they are about to lose. */
export function PointsCQP({ allPoints }: { allPoints: AllPoints }) {
  const sheet = useStyles('qp-points');
  // Built once for each render and spread into both cards, so the two cannot show different days.
  // The month's number is the index into months: March is 2, which must therefore be the third
  // entry.
  const dated = { date: writtenDay(new Date()), titleDate: 'Fecha de actualización' };
  return (
    <View style={sheet.cards}>
      <CardPoints
        {...dated}
        icon="AccumulatedPoints"
        points={allPoints.points}
        title="Acumulados"
        backgroundColor={colours.choice}
      />
      <CardPoints
        {...dated}
        icon="ExpiringPoints"
        points={allPoints.expiringPoints}
        title="A vencer"
        backgroundColor={colours.action}
      />
    </View>
  );
}

/** Such as "5 de Marzo, 2025". */
const writtenDay = (day: Date) =>
  `${day.getDate()} de ${capitalizeWords(months[day.getMonth()]!)}, ${day.getFullYear()}`;

/**
 * What sets one card apart from the other; the layout is shared.
 */
interface CardPointsProps {
  /**
   * The name by which StoreIcons is asked for the picture.
   */
  icon: string;
  /**
   * The bare number; the card formats it with formatPoints.
   */
  points: number;
  title: string;
  /**
   * Already written out as text, so the card does no work on dates.
   */
  date: string;
  titleDate: string;
  backgroundColor: string;
}

/**
 * The background stands after the sheet's style in the array, and in React Native the later style
 * wins, so the colour given here overrides one from the sheet.
 */
function CardPoints({ icon, points, title, date, titleDate, backgroundColor }: CardPointsProps) {
  const sheet = useStyles('card-points');
  return (
    <View style={[sheet.cardPointsContainer, { backgroundColor }]}>
      <View style={sheet.head}>
        <StoreIcons props={{ name: icon }} />
        <View>
          <Text style={sheet.pointsText}>{formatPoints(points)}</Text>
          {/* Half the screen has no room for larger words. */}
          <Text style={sheet.titleText} maxFontSizeMultiplier={1.6}>
            {title}
          </Text>
        </View>
      </View>
      <DividerLine style="divider-points-cqp" />
      <Text style={sheet.dateText}>{date}</Text>
      <Text style={sheet.titleDateText}>{titleDate}</Text>
    </View>
  );
}

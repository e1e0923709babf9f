/*
 * Puts together the members' points screen from two separate readings, the balance and the
 * movements. OwnPoints holds both and hands them down: the balance to the list's header, the
 * movements to the filters, the rows and the text for an empty list. Each part deals with its own
 * failure, and only when both fail does one failure replace the screen. The help button and its
 * dialog stand outside the list and keep their own state.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { type AllPoints, readAllPoints } from '@/state/points/readPoints';
import { useTransactions } from '@/state/points/useTransactions';
import { useIsExpress } from '@/state/store/useIsExpress';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { icons } from '@/store/components/common/Icons/icons';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { List } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { ForMembers } from '../Programme/ForMembers';
import { Filters } from './Filters';
import { NoMovements } from './NoMovements';
import { PointsCQP } from './PointsCQP';
import { QuestionModal } from './QuestionModal';
import { TransactionInfoCard } from './TransactionInfoCard';

/** What members have earned with their shopping, and what became of it. */
export const PuntosCirel = () => (
  <ForMembers what="tus puntos">
    <OwnPoints />
  </ForMembers>
);

/**
 * The type of the hook's result when it reads points, so that Balances can take all of it as
 * props.
 */
type Total = ReturnType<typeof useRenewedReading<AllPoints>>;

/**
 * A component of its own inside ForMembers, so its hooks, and with them the readings, start only
 * when it is rendered.
 */
function OwnPoints() {
  const sheet = useStyles('qp-points');
  const { hooks } = useExtension();
  // Kept apart from the movements, so that neither waits for the other or fails with it.
  const total = useRenewedReading(() => readAllPoints(hooks));
  const movements = useTransactions();
  // The rows made from these decide whether NoMovements appears. With 14 movements there are 15
  // rows, the footnote being the last; with none, or while filtering, there are 0, since a
  // footnote alone would keep the list from counting as empty.
  const { reading, transactions, isFiltering } = movements;
  const atFoot = useFootRoom();

  // If only one has failed, the screen goes on and that part offers its own retry.
  if (total.reading === 'failed' && reading === 'failed') {
    // One press has to start both readings again, as this failure stands for the two.
    const retry = () => {
      total.readAgain();
      movements.readAgain();
    };
    return <LoadFailure fillsScreen title="No pudimos cargar tus puntos" retry={retry} />;
  }
  // The footnote is a row: the list's own footer would be seen for a moment where the first rows will be.
  const rows = isFiltering || !transactions.length ? [] : [...transactions, footnote];
  // Rows are keyed by their place, so a key says nothing about which movement it holds. The
  // filters are part of the header and depend on hasAny, not on the rows, so they stay when a
  // filter finds nothing and the member can choose another.
  return (
    <View style={sheet.screen}>
      <Help />
      <List
        data={rows}
        keyExtractor={(_, place) => String(place)}
        estimatedItemSize={190}
        renderItem={({ item }) =>
          item === footnote ? <Footnote /> : <TransactionInfoCard transactionInfo={item} />
        }
        ListHeaderComponent={
          <>
            <Balances {...total} />
            {movements.hasAny && <Filters {...movements} />}
          </>
        }
        ListEmptyComponent={<NoMovements {...movements} total={total} />}
        contentContainerStyle={atFoot}
      />
    </View>
  );
}

/** The help button stands with the points, since a document may give the screen any bar, or none. */
function Help() {
  const sheet = useStyles('qp-points');
  // Only the colour of the question mark depends on this.
  const isExpress = useIsExpress();
  // Shared with the dialog, which sets it back to false through setShowModal.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button style={sheet.questionIconContainer} onPress={() => setIsOpen(true)}>
        <View style={sheet.questionIcon}>
          <icons.QuestionIcon
            width={20}
            height={20}
            borderColor={colours.ground}
            questionSignColor={isExpress ? colours.choice : colours.action}
          />
        </View>
        <Text style={sheet.questionText}>Cómo redimir tus puntos</Text>
      </Button>
      <QuestionModal showModal={isOpen} setShowModal={setIsOpen} />
    </>
  );
}

function Balances({ reading, answer, readAgain }: Total) {
  const sheet = useStyles('qp-points');
  // Asked before the answer, so a reading marked as failed shows the note even if an answer is
  // there.
  if (reading === 'failed') {
    return (
      <RetryNote style={sheet.failedPoints} text="No pudimos cargar tu saldo" retry={readAgain} />
    );
  }
  // Does not ask whether a reading is running, so an answer that is already held stays in sight
  // during a new one; the grey shapes are for when there is none yet.
  if (answer) return <PointsCQP allPoints={answer} />;
  return (
    <GreyShapes style={sheet.cards}>
      <View style={sheet.awaitedPoints} />
      <View style={sheet.awaitedPoints} />
    </GreyShapes>
  );
}

/**
 * A mark among the rows, told from a movement by comparison. The literal type lets TypeScript
 * conclude that every other row is a TransactionInfo.
 */
const footnote = 'footnote' as const;

function Footnote() {
  const sheet = useStyles('qp-points');
  return (
    <View style={sheet.infoBottomContainer}>
      <Text style={sheet.footnote}>
        La información suministrada equivale a{' '}
        <Text style={sheet.footnoteBold}>
          1 año de acumulación de puntos y 3 meses de movimientos
        </Text>
        , para mayor información comunícate con servicio al cliente
      </Text>
    </View>
  );
}

/*
 * Shows one movement as a card of up to four rows, each with a titled value on the left and
 * perhaps one on the right. TransactionInfoCard turns the movement into rows, and RowInfoCard
 * draws them, leaving out a side or a whole row that has no value. The titles do more than label:
 * they are the rows' keys, and RowInfoCard tells by them which values to colour.
 */
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { TransactionInfo } from '@/state/points/normalizeTransactions';
import { Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

/** A movement of the member's points. */
export function TransactionInfoCard({ transactionInfo }: { transactionInfo: TransactionInfo }) {
  const sheet = useStyles('transaction-info-card');
  // Expired points arrive in the same field as redeemed ones, pointsRedeemed; the type of the
  // movement decides which title they get.
  const hasExpired = transactionInfo.transactionType === 'Vencimiento';
  // Each titleLeft must differ from the others, because it serves as the key.
  const rows: RowInfo[] = [
    {
      titleLeft: 'Tipo de transacción',
      titleLeftInfo: transactionInfo.transactionType,
      titleRight: 'No. de Transacción',
      titleRightInfo: transactionInfo.transactionNumber,
    },
    {
      titleLeft: 'Fecha de transacción',
      titleLeftInfo: transactionInfo.transactionDate,
      titleRight: 'Hecha en',
      titleRightInfo: transactionInfo.transactionPlace,
    },
    {
      titleLeft: 'Monto de compra',
      titleLeftInfo: transactionInfo.transactionAmount,
      titleRight: 'Puntos acumulados',
      titleRightInfo: transactionInfo.pointsAccumulated,
    },
    {
      titleLeft: hasExpired ? 'Puntos vencidos' : 'Puntos redimidos',
      titleLeftInfo: transactionInfo.pointsRedeemed,
    },
  ];
  return (
    <View style={sheet.containerCard}>
      {rows.map((row) => (
        <RowInfoCard key={row.titleLeft} transactionInfo={row} />
      ))}
    </View>
  );
}

/**
 * The values are optional as a movement may lack them; the right title is too, since the last row
 * has no right side.
 */
interface RowInfo {
  titleLeft: string;
  titleLeftInfo?: string;
  titleRight?: string;
  titleRightInfo?: string;
}

/** Larger ones would break the number of an order in two on a narrow phone. */
const maxFontSizeMultiplier = 1.2;

/**
 * The prop is called transactionInfo, but it holds one row here, not the movement.
 */
function RowInfoCard({ transactionInfo }: { transactionInfo: RowInfo }) {
  const { titleLeft, titleLeftInfo, titleRight, titleRightInfo } = transactionInfo;
  const sheet = useStyles('transaction-info-card');
  // The values are texts, so "0" counts as present and is shown, while an empty text counts as
  // missing. A row with just one value is still drawn, with the other side left blank.
  if (!titleLeftInfo && !titleRightInfo) return null;
  // Compared with the exact titles written above, so a title changed there must be changed here
  // too. For expired points the title is "Puntos vencidos", so this is false and the value keeps
  // the sheet's colour.
  const isSpent = titleLeft === 'Puntos redimidos';
  const isEarned = titleRight === 'Puntos acumulados';
  // The rows of earned and of redeemed points go without the lined style; the others have it. A
  // row of expired points matches neither title and is lined.
  return (
    <View style={[sheet.rowCard, !isSpent && !isEarned && sheet.lined]}>
      <View style={sheet.left}>
        {titleLeftInfo && (
          <>
            <Text style={sheet.titleLeft}>{titleLeft}</Text>
            <Text
              style={[sheet.titleLeftInfo, isSpent && { color: colours.action }]}
              maxFontSizeMultiplier={maxFontSizeMultiplier}
            >
              {titleLeftInfo}
            </Text>
          </>
        )}
      </View>
      <View style={sheet.right}>
        {titleRightInfo && (
          <>
            <Text style={sheet.titleRight}>{titleRight}</Text>
            <Text
              style={[sheet.titleRightInfo, isEarned && { color: colours.choice }]}
              maxFontSizeMultiplier={maxFontSizeMultiplier}
            >
              {titleRightInfo}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

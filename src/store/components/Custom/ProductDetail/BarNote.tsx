import { StyleSheet } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useHasPainted } from '@/framework/screens/useHasPainted';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Loading } from '@/store/components/common/Loading/Loading';

interface BarNoteProps {
  sheet: Sheet;
  hasFailed?: boolean;
  retry: () => void;
}

/** Is shown in the bottom bar until the product can be bought, and is as high as the buttons that follow. */
export function BarNote({ sheet, hasFailed, retry }: BarNoteProps) {
  const hasPainted = useHasPainted();
  return (
    <FootRoom style={[sheet.containerQuantityAddToCart, styles.bar]}>
      {hasFailed ? (
        <RetryNote style={styles.note} text="No pudimos cargar todo el producto." retry={retry} />
      ) : (
        hasPainted && <Loading sizeCircle={32} />
      )}
    </FootRoom>
  );
}

const styles = StyleSheet.create({
  bar: { height: 88, paddingHorizontal: 16 },
  note: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';

import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';

interface ProductSkeletonsProps {
  count: number;
  columns: number;
  /** The height of each card, without what lies around it. */
  height?: number;
  /** Without the pulse, which would keep the phone busy where nobody sees it. */
  isStill?: boolean;
}

/** Grey shapes where products will stand. */
export function ProductSkeletons({ isStill, ...shapes }: ProductSkeletonsProps) {
  const products = <Products {...shapes} />;
  return isStill ? (
    <View style={styles.still}>{products}</View>
  ) : (
    <GreyShapes>{products}</GreyShapes>
  );
}

/** Grey shapes for a whole page, with its search bar and the row under it. */
export const PageSkeleton = ({ columns }: { columns: number }) => (
  <GreyShapes>
    <View style={styles.head}>
      <View style={[styles.bar, { height: 40 }]} />
      <View style={[styles.bar, { height: 50 }]} />
    </View>
    <Products count={6} columns={columns} />
  </GreyShapes>
);

const Products = ({ count, columns, height = 320 }: Omit<ProductSkeletonsProps, 'isStill'>) => (
  <View style={styles.grid}>
    {Array.from({ length: count }, (_, place) => (
      <View key={place} style={{ width: `${100 / columns}%`, alignItems: 'center' }}>
        <View style={[styles.product, { height }]}>
          <View style={[styles.shape, { height: 150, borderRadius: 8 }]} />
          <View style={[styles.shape, { height: 16 }]} />
          <View style={[styles.shape, { height: 14, width: '70%' }]} />
          <View style={[styles.shape, { height: 16, width: '50%' }]} />
          <View style={[styles.shape, styles.button]} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  still: { opacity: 0.3 },
  head: { gap: 16, paddingHorizontal: 10, paddingVertical: 16 },
  bar: { ...grey, borderRadius: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  product: { width: 160, marginVertical: 8, gap: 8 },
  shape: grey,
  button: { width: 130, height: 30, marginTop: 'auto', borderRadius: 6, alignSelf: 'center' },
});

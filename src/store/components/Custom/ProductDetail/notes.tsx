import { StyleSheet, View } from 'react-native';

import type { ProductDetailViewModel } from '@/state/product/useProductDetail';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

import { EmptySearchPicture } from '../ProductList/pictures';
import { StoreSearch } from '../SearchInput/StoreSearch';
import { useStoreSwitch } from '../StoreSwitch/useStoreSwitch';

/** What a page says in the place of its product. */

type PageProblemProps = Required<Pick<ProductDetailViewModel, 'problem' | 'retry' | 'isExpress'>>;

export function PageProblem({ problem, retry, isExpress }: PageProblemProps) {
  if (problem === 'missing') return <Missing isExpress={isExpress} />;
  return <LoadFailure fillsScreen title="No pudimos cargar el producto" retry={retry} />;
}

/**
 * Says that this store doesn't sell the product. In the express store it also offers to see the product in the main
 * one.
 */
function Missing({ isExpress }: Pick<PageProblemProps, 'isExpress'>) {
  const { enterStore, cover } = useStoreSwitch();
  const [title, text] = isExpress
    ? ['Este producto no está en Vrumo', 'Míralo en la tienda Norvanta o busca aquí otro parecido.']
    : ['Este producto no existe', 'Puede que ya no lo vendamos. Busca otro parecido.'];
  return (
    <>
      <StoreSearch
        mainStyle="input-search-plp"
        expressStyle="plp-search-vrumo"
        text="Encuentra todo lo que necesitas"
      />
      <View style={styles.note}>
        <EmptySearchPicture />
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {isExpress && (
          <Button style={mainButton} onPress={() => enterStore(false, () => {})}>
            <Text style={mainButtonText}>Ver en Norvanta</Text>
          </Button>
        )}
      </View>
      {cover}
    </>
  );
}

const styles = StyleSheet.create({
  note: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});

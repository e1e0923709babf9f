import { Image } from 'expo-image';
import { useEffect, useMemo, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { formatPesos } from '@/framework/utilities/formatPesos';

interface ShowcaseNode extends BlockNode {
  styles: string;
  /** `redirecTo` is the link of the list that the shelf begins, as in "plp-search/supermercado". */
  props: { text: string; description?: string; redirecTo?: string };
}

interface FoundProduct {
  productId: string;
  productName: string;
  /** As in "/arroz-blanco-500-g/p". */
  link: string;
  items: {
    images: { imageUrl: string }[];
    sellers: { commertialOffer: { Price: number; ListPrice: number } }[];
  }[];
}

/** A shelf with the first products of a list under its title. */
export function ProductShowcase({ styles: sheetName, props }: ShowcaseNode) {
  const sheet = useStyles(sheetName);
  const { Navigation } = useCommons();
  const { products, failed, search } = useProducts(props.redirecTo);

  return (
    <View style={sheet.container}>
      <View style={sheet.header}>
        <View style={styles.titles}>
          <Text style={sheet.text} accessibilityRole="header">
            {props.text}
          </Text>
          {props.description && <Text style={sheet.textDescription}>{props.description}</Text>}
        </View>
      </View>
      {failed ? (
        <View style={styles.notice}>
          <Text style={styles.noticeText}>No pudimos cargar los productos.</Text>
          <Pressable accessibilityRole="button" style={styles.retry} onPress={search}>
            <Text style={styles.retryText}>Volver a intentar</Text>
          </Pressable>
        </View>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.shelf}
        >
          {products?.map((product) => (
            <ProductCard
              key={product.productId}
              product={product}
              open={() => Navigation.linkTo(`/product${product.link}`)}
            />
          )) ?? [1, 2, 3].map((place) => <View key={place} style={[styles.card, styles.empty]} />)}
          {products?.length === 0 && (
            <Text style={styles.noticeText}>Aún no hay productos aquí.</Text>
          )}
        </ScrollView>
      )}
    </View>
  );
}

/** What the link of a list filters by: a collection, or its slugs from the department down. */
function facetsOf(link = '') {
  const [path = '', collection] = link.split('?collection=');
  if (collection) return [{ key: 'productClusterIds', value: collection }];
  const slugs = path.split('/').slice(1).filter(Boolean);
  return slugs.map((value, level) => ({ key: `category-${level + 1}`, value }));
}

function useProducts(link?: string) {
  const { useSearch: ask } = useExtension().hooks;
  const [attempt, setAttempt] = useState(1);
  const [answer, setAnswer] = useState<{ attempt: number; products?: FoundProduct[] }>();
  const selectedFacets = useMemo(() => facetsOf(link), [link]);

  useEffect(() => {
    let isCurrent = true;
    ask?.({ input: { selectedFacets, from: 0, to: 9 } }).then((result) => {
      if (isCurrent) setAnswer({ attempt, products: result?.useSearch?.products });
    });
    return () => {
      isCurrent = false;
    };
  }, [ask, selectedFacets, attempt]);

  const answered = answer?.attempt === attempt;
  return {
    products: answered ? answer.products : undefined,
    failed: answered && !answer.products,
    search: () => setAttempt(attempt + 1),
  };
}

function ProductCard({ product, open }: { product: FoundProduct; open: () => void }) {
  const sku = product.items[0];
  const offer = sku?.sellers[0]?.commertialOffer;
  return (
    <Pressable
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      accessibilityRole="button"
      onPress={open}
    >
      <Image
        source={sku?.images[0]?.imageUrl}
        style={styles.picture}
        contentFit="contain"
        accessibilityLabel=""
      />
      <Text style={styles.name} numberOfLines={3}>
        {product.productName}
      </Text>
      {offer && (
        <View style={styles.prices}>
          {offer.ListPrice > offer.Price && (
            <Text
              style={styles.oldPrice}
              accessibilityLabel={`Antes ${formatPesos(offer.ListPrice)},`}
            >
              {formatPesos(offer.ListPrice)}
            </Text>
          )}
          <Text style={styles.price}>{formatPesos(offer.Price)}</Text>
        </View>
      )}
    </Pressable>
  );
}

const text = { fontFamily: 'Montserrat-Medium', fontSize: 14, color: '#1D1D1B' };
const bold = { ...text, fontFamily: 'Montserrat-Bold' };

const styles = StyleSheet.create({
  titles: { flex: 1 },
  shelf: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  card: {
    width: 148,
    minHeight: 250,
    padding: 12,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  pressed: { backgroundColor: '#F7F7F7' },
  empty: { borderColor: '#F7F7F7', backgroundColor: '#F7F7F7' },
  picture: { width: '100%', height: 112, marginBottom: 8 },
  name: { ...text, lineHeight: 18 },
  prices: { marginTop: 'auto', paddingTop: 8 },
  oldPrice: { ...text, fontSize: 12, textDecorationLine: 'line-through', color: '#595959' },
  price: { ...bold, fontSize: 16 },
  notice: { alignItems: 'center', gap: 12, padding: 16 },
  noticeText: { ...text, textAlign: 'center', color: '#595959' },
  retry: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 24,
    borderWidth: 1.5,
    borderColor: '#005CA9',
  },
  retryText: { ...bold, color: '#005CA9' },
});

import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode, Sheet } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { formatPesos } from '@/framework/utilities/formatPesos';

interface ShowcaseNode extends BlockNode {
  styles: string;
  props: { text: string; description?: string; type: string; value: string };
}

interface FoundProduct {
  productId: string;
  productName: string;
  linkText: string;
  items: {
    images: { imageUrl: string }[];
    sellers: { commertialOffer: { Price: number; ListPrice: number } }[];
  }[];
}

/** The products of one department or collection under a title. */
export function ProductShowcase({ styles: sheetName, props }: ShowcaseNode) {
  const styles = useStyles(sheetName);
  const { Navigation } = useCommons();
  const { products, failed, search } = useProducts(props.type, props.value);

  if (failed) {
    return (
      <View style={styles.notice}>
        <Text style={styles.noticeText}>No pudimos cargar los productos.</Text>
        <Pressable accessibilityRole="button" style={styles.retry} onPress={search}>
          <Text style={styles.retryText}>Volver a intentar</Text>
        </Pressable>
      </View>
    );
  }
  return (
    <FlatList
      data={products ?? placeholders}
      numColumns={2}
      keyExtractor={(product, index) => product?.productId ?? String(index)}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.container}
      ListHeaderComponent={
        <View style={styles.header}>
          <Text style={styles.text} accessibilityRole="header">
            {props.text}
          </Text>
          {props.description && <Text style={styles.textDescription}>{props.description}</Text>}
        </View>
      }
      ListEmptyComponent={<Text style={styles.noticeText}>Aún no hay productos aquí.</Text>}
      renderItem={({ item }) =>
        item ? (
          <ProductCard
            product={item}
            styles={styles}
            open={() => Navigation.linkTo(`/product/${item.linkText}/p`)}
          />
        ) : (
          <View style={[styles.card, styles.cardLoading]} />
        )
      }
    />
  );
}

/** As many as a first screen shows. */
const placeholders: undefined[] = Array(6).fill(undefined);

function useProducts(type: string, value: string) {
  const { useSearch: ask } = useExtension().hooks;
  const [attempt, setAttempt] = useState(1);
  const [answer, setAnswer] = useState<{ question: string; products?: FoundProduct[] }>();
  const question = [type, value, attempt].join();

  useEffect(() => {
    let isCurrent = true;
    const input = { selectedFacets: [{ key: type, value }], from: 0, to: 19 };
    ask?.({ input }).then((result) => {
      if (isCurrent) setAnswer({ question, products: result?.useSearch?.products });
    });
    return () => {
      isCurrent = false;
    };
  }, [ask, type, value, question]);

  const answered = answer?.question === question;
  return {
    products: answered ? answer.products : undefined,
    failed: answered && !answer.products,
    search: () => setAttempt(attempt + 1),
  };
}

function ProductCard(props: { product: FoundProduct; styles: Sheet; open: () => void }) {
  const { product, styles, open } = props;
  const sku = product.items[0];
  const offer = sku?.sellers[0]?.commertialOffer;
  return (
    <Pressable
      style={({ pressed }) => [styles.card, pressed && styles.cardPressed]}
      accessibilityRole="button"
      onPress={open}
    >
      <Image source={sku?.images[0]?.imageUrl} style={styles.picture} contentFit="contain" alt="" />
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

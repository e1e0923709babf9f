import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { getProductsByIdentifier } from '../../src/content/queries/products';

/** The home's first shelf as one would write it without an engine, a cart and all that: what it can't be faster than. */

interface Product {
  productId: string;
  productName: string;
  items: { images: { imageUrl: string }[]; sellers: { commertialOffer: { Price: number } }[] }[];
}

async function post(path: string, body: object) {
  const answer = await fetch(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  return answer.json();
}

async function loadProducts(): Promise<Product[]> {
  const { recommendations } = await post('/v1/api/personalizeservice/graph-model-recommendations', {
    request: {
      userId: '',
      postalCode: '',
      geoCoordinates: '',
      category_l1: 'Home-Principal',
      category_l2: 'Not Available',
      category_l3: 'Not Available',
      filter_level: 'L1',
    },
  });
  const { data } = await post('/_v/private/graphql/v1', {
    query: getProductsByIdentifier,
    variables: { values: recommendations.productList },
  });
  return data.byId.slice(0, 10);
}

function Shelf() {
  const [products, setProducts] = useState<Product[]>([]);
  useEffect(() => void loadProducts().then(setProducts), []);
  return (
    <View>
      <Text style={styles.title}>Los más populares</Text>
      <ScrollView horizontal>
        {products.map(({ productId, productName, items }) => (
          <View key={productId} style={styles.card}>
            <Image source={{ uri: items[0]!.images[0]!.imageUrl }} style={styles.picture} />
            <Text numberOfLines={2}>{productName}</Text>
            <Text style={styles.title}>
              {`$\u00a0${items[0]!.sellers[0]!.commertialOffer.Price}`}
            </Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: 'bold' },
  card: { width: 160, padding: 8 },
  picture: { width: 130, height: 130 },
});

registerRootComponent(Shelf);

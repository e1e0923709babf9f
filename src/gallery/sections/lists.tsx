/*
 * Shows List with a thousand numbered buttons, once in two columns and once sideways, inside
 * frames of fixed height that give the list a bounded area to scroll in.
 */
import { View } from 'react-native';

import { List } from '@/store/components/common/List/List';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, corners, texts } from '@/theme/looks';

import type { Section } from '../Section';

const places = Array.from({ length: 1000 }, (_, index) => index + 1);

const box = (height: number) => ({
  height,
  padding: 12,
  margin: 4,
  borderRadius: corners.card,
  backgroundColor: colours.grouped,
});
/**
 * The height depends on the number alone, so an item keeps its size when drawn again: 1 gives 104,
 * 2 gives 128 and 3 gives 80.
 */
const Place = ({ item }: { item: number }) => (
  <Button style={box(80 + (item % 3) * 24)}>
    <Text style={texts.body}>{item}</Text>
  </Button>
);

export const lists: Section = {
  title: 'Listas largas',
  pieces: {
    'List, en dos columnas': () => (
      <View style={{ height: 320 }}>
        <List data={places} numColumns={2} renderItem={Place} keyExtractor={String} />
      </View>
    ),
    'List, de lado': () => (
      <View style={{ height: 140 }}>
        <List data={places} horizontal renderItem={Place} keyExtractor={String} />
      </View>
    ),
  },
};

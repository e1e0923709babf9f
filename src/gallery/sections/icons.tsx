import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/framework/documents';
import { arrows } from '@/store/components/common/Icons/pictures/arrows';
import { brand } from '@/store/components/common/Icons/pictures/brand';
import { emptyPlaces } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { loyalty } from '@/store/components/common/Icons/pictures/loyalty';
import { payments } from '@/store/components/common/Icons/pictures/payments';
import { places } from '@/store/components/common/Icons/pictures/places';
import { signs } from '@/store/components/common/Icons/pictures/signs';
import { things } from '@/store/components/common/Icons/pictures/things';
import { Text } from '@/store/components/common/primitives';
import { colours, corners, texts } from '@/theme/looks';

import type { Section } from '../Section';

/** Drawn for a coloured ground. */
const pale = new Set([
  'AccumulatedPoints',
  'BackIcon',
  'CheckBoxIcon',
  'ExpiringPoints',
  'SearchIcon',
]);

const grid = (icons: Record<string, ComponentType<IconProps>>) =>
  function Grid() {
    return (
      <View style={looks.grid}>
        {Object.entries(icons).map(([name, Icon]) => (
          <View key={name} style={looks.cell}>
            <View style={[looks.ground, pale.has(name) && looks.dark]}>
              <Icon />
            </View>
            <Text style={looks.name}>{name}</Text>
          </View>
        ))}
      </View>
    );
  };

export const icons: Section = {
  title: 'Iconos',
  pieces: {
    Flechas: grid(arrows),
    Señales: grid(signs),
    Lugares: grid(places),
    Cosas: grid(things),
    Puntos: grid(loyalty),
    Pagos: grid(payments),
    'Lugares vacíos': grid(emptyPlaces),
    Marca: grid(brand),
  },
};

const looks = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { width: '25%', alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  ground: { minHeight: 44, minWidth: 44, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: colours.choice, borderRadius: corners.card },
  name: { ...texts.secondary, fontSize: 10, textAlign: 'center' },
});

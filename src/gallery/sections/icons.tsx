/*
 * Lays out the icons in named groups, each with its name below, so that they can be compared. A
 * factory turns a group of icon components into a grid, looking up by name whether an icon needs a
 * dark ground and which props it should get. Empty-place pictures have a wider layout of their
 * own. A last group draws chosen icons with sizes and colours written out by hand.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/framework/documents';
import { ArrowDownCategory } from '@/store/components/common/Icons/ArrowDownCategory';
import { account } from '@/store/components/common/Icons/drawings/account';
import { arrows as chevrons } from '@/store/components/common/Icons/drawings/arrows';
import { cartThings } from '@/store/components/common/Icons/drawings/cart';
import { faces } from '@/store/components/common/Icons/drawings/faces';
import { norvanta } from '@/store/components/common/Icons/drawings/norvanta';
import { orders } from '@/store/components/common/Icons/drawings/orders';
import { signs as badges } from '@/store/components/common/Icons/drawings/signs';
import { things as objects } from '@/store/components/common/Icons/drawings/things';
import { icons as all } from '@/store/components/common/Icons/icons';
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

/** Icons that are white or nearly so by themselves. */
const pale = new Set([
  'AccumulatedPoints',
  'ArrowDown',
  'BackIcon',
  'CheckBoxIcon',
  'ExpiringPoints',
  'Eye',
  'EyeCancelled',
  'IconArrowRightWhite',
  'IconNorvantaUncovered',
  'Logo',
  'Menu',
  'SearchIcon',
]);

/** As screens draw them: the faces with room around them, and in colour what has none of its own. */
const given: Record<string, IconProps> = {
  ...Object.fromEntries(Object.keys(faces).map((name) => [name, { width: 54, height: 54 }])),
  Decrement: { fill: colours.choice },
  Heart: { color: colours.action },
  Increment: { fill: colours.choice },
  Offers: { color: colours.choice },
  ProfileIcon: { color: colours.text },
};

/**
 * Returns a component, so each group is a piece in itself. The name in the group is at once the
 * key, the caption and the way into pale and given, so renaming an icon there means renaming it in
 * those two as well. Names missing from given yield undefined, and spreading that adds no props.
 */
const grid = (group: Record<string, ComponentType<IconProps>>) =>
  function Icons() {
    return (
      <View style={looks.grid}>
        {Object.entries(group).map(([name, Icon]) => (
          <Tile key={name} name={name} isDark={pale.has(name)}>
            <Icon {...given[name]} />
          </Tile>
        ))}
      </View>
    );
  };

interface TileProps {
  name: string;
  /**
   * Left out, it means the plain ground: the style array then holds undefined or false, which
   * React Native skips.
   */
  isDark?: boolean;
  children: React.ReactNode;
}

/**
 * Long names have no spaces to wrap at, so a zero-width space goes before each capital: 'BackIcon'
 * may break between 'Back' and 'Icon'. The lookahead matches a position and not a letter, so no
 * letter is lost.
 */
const Tile = ({ name, isDark, children }: TileProps) => (
  <View style={looks.tile}>
    <View style={[looks.ground, isDark && looks.dark]}>{children}</View>
    <Text style={looks.name}>{name.replace(/(?=[A-Z])/g, '\u200b')}</Text>
  </View>
);

/**
 * Where two sets are merged, a name found in both would give one tile, with the later set's icon.
 * Tiles written by hand in the sizes group do not go through grid, so they consult neither pale
 * nor given: their dark ground and their props have to be stated on the spot. The viewBox changes
 * along with the size there, since it decides how much of the drawing fits in the given width and
 * height.
 */
export const icons: Section = {
  title: 'Iconos',
  pieces: {
    Flechas: grid({ ...chevrons, ...arrows }),
    Señales: grid({ ...badges, ...signs }),
    Cuenta: grid(account),
    Compras: grid(cartThings),
    Pedidos: grid(orders),
    Cosas: grid({ ...objects, ...things }),
    Lugares: grid(places),
    Puntos: grid(loyalty),
    Pagos: grid(payments),
    Caras: grid(faces),
    Marca: grid({ ...norvanta, ...brand }),
    'Lugares vacíos': () => (
      <View style={looks.grid}>
        {Object.entries(emptyPlaces).map(([name, Picture]) => (
          <View key={name} style={looks.scene}>
            <Picture />
            <Text style={looks.name}>{name}</Text>
          </View>
        ))}
      </View>
    ),
    'con otro tamaño': () => (
      <View style={looks.grid}>
        <Tile name="ArrowDownCategory">
          <ArrowDownCategory />
        </Tile>
        <Tile name="12 × 12">
          <ArrowDownCategory width={12} height={12} viewBox="0 0 22 16" />
        </Tile>
        <Tile name="14 × 14">
          <ArrowDownCategory width={14} height={14} viewBox="0 0 22 22" />
        </Tile>
        <Tile name="20 × 20" isDark>
          <ArrowDownCategory
            width={20}
            height={20}
            viewBox="0 0 30 30"
            color="#FFF"
            stroke="#FFF"
          />
        </Tile>
        <Tile name="Delete, doble">
          <all.Delete width={28.828} height={32.4} />
        </Tile>
        <Tile name="CloseModal, 16 × 16">
          <all.CloseModal width={16} height={16} viewBox="0 0 20 20" />
        </Tile>
        <Tile name="CloseIcon, avisos" isDark>
          <all.CloseIcon fill="#fff" stroke="#fff" strokeWidth={2} />
        </Tile>
        <Tile name="CloseIcon, negro">
          <all.CloseIcon fill="#000" />
        </Tile>
        <Tile name="IconNorvantaUncovered">
          <all.IconNorvantaUncovered />
        </Tile>
        <Tile name="QuestionIcon, puntos" isDark>
          <signs.QuestionIcon
            width={20}
            height={20}
            borderColor="#FFFFFF"
            questionSignColor="#E30613"
          />
        </Tile>
      </View>
    ),
  },
};

/**
 * Stands below the components that use it, which is fine as they read it while rendering. The
 * ground is 76 by 60, so a face of 54 by 54 keeps 3 above and below and 11 at each side; a larger
 * size in given would need a larger ground. In name, the font size follows the spread so that 10
 * replaces the theme's size.
 */
const looks = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { width: 76, alignItems: 'center', gap: 4 },
  ground: {
    height: 60,
    width: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.card,
  },
  dark: { backgroundColor: colours.action },
  scene: { width: 150, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  name: { ...texts.secondary, fontSize: 10, textAlign: 'center' },
});

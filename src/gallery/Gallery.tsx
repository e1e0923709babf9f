import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { sharedComponents } from '@/content/sharedComponents';
import { styles as sheets } from '@/content/styles';
import { useAppFonts } from '@/device/fonts';
import { App } from '@/framework/app/App';
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { BlockNode, RouteEntry } from '@/framework/documents';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { useChildren } from '@/framework/screens/useChildren';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { InViewScroll } from '@/store/components/common/InView/InViewScroll';
import { Link, Text } from '@/store/components/common/primitives';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import theme from '@/theme';
import { colours, texts, touchSize } from '@/theme/looks';

import { galleryPath } from './galleryPath';
import type { Section } from './Section';
import { sections } from './sections';

/** Every piece of the kit in every state, drawn as screens draw them. */
export function Gallery() {
  if (!useAppFonts()) return null;
  return (
    <>
      <App {...content} />
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </>
  );
}

const Contents = () => (
  <ScrollView contentContainerStyle={looks.page}>
    <Text style={texts.screenTitle} accessibilityRole="header">
      Galería
    </Text>
    {Object.entries(sections).map(([key, { title }]) => (
      <Link key={key} href={`${galleryPath}/${key}`} text={title} style={{ text: looks.link }} />
    ))}
  </ScrollView>
);

function SectionPage({ props }: { props: { section: string } }) {
  const { title, pieces, hooks = {} } = sections[props.section]!;
  const data = useMemo(() => ({ hooks }), [hooks]);
  return (
    <ExtensionProvider data={data}>
      <InViewScroll contentContainerStyle={looks.page}>
        <Text style={texts.screenTitle} accessibilityRole="header">
          {title}
        </Text>
        {Object.entries(pieces).map(([name, piece]) => (
          <View key={name} style={looks.piece} testID={name}>
            <Text style={texts.secondary}>{name}</Text>
            <Piece piece={piece} />
          </View>
        ))}
      </InViewScroll>
    </ExtensionProvider>
  );
}

function Piece({ piece }: { piece: Section['pieces'][string] }) {
  if (typeof piece !== 'function') return <Drawn node={piece} />;
  const Drawing = piece;
  return <Drawing />;
}

function Drawn({ node }: { node: BlockNode }) {
  return useChildren(useMemo(() => ({ children: [node] }), [node]));
}

const looks = StyleSheet.create({
  page: { padding: 16, gap: 24 },
  link: { ...texts.body, color: colours.choice, lineHeight: touchSize },
  piece: { gap: 8 },
});

const page = (path: string): RouteEntry => ({
  type: 'Component',
  path,
  options: { headerShown: false },
});

const screens = Object.keys(sections);

const content = {
  config: commerceConfig,
  graphql: {},
  theme,
  styles: sheets,
  hooks: { hooks: [] },
  stateMachines: { machine, machineActions },
  routes: {
    rootType: 'Stack',
    initialRouteName: 'gallery',
    prefixes: [],
    screens: {
      gallery: page(galleryPath),
      ...Object.fromEntries(screens.map((key) => [key, page(`${galleryPath}/${key}`)])),
    },
  },
  blocks: {
    'store.gallery': { children: [{ componentName: 'gallery' }] },
    ...Object.fromEntries(
      screens.map((section) => [
        `store.${section}`,
        { children: [{ componentName: 'gallery.section', props: { section } }] },
      ]),
    ),
  },
  sharedComponents: {
    ...sharedComponents,
    ui: { ...sharedComponents.ui, gallery: Contents, 'gallery.section': SectionPage },
  },
};

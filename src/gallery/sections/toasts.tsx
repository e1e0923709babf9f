/*
 * Shows the toasts and loading indicators. `Showing` gives a button for each example and sends it
 * through whichever show function it is handed, so the same examples try out several ways to raise
 * a toast. `Standing` draws the cards of a renderer set directly, without raising them, which
 * keeps them in view for comparison. Two hooks are both called `useToast`, so the host's one is
 * imported under another name.
 */
import { StyleSheet, View } from 'react-native';

import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { ToastService } from '@/framework/toasts/ToastService';
import type { ToastOptions, ToastType } from '@/framework/toasts/types';
import { useStyles } from '@/framework/styles/useStyles';
import { Loading } from '@/store/components/common/Loading/Loading';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';
import { Button, Text } from '@/store/components/common/primitives';
import { useToast as useHostToast } from '@/store/components/common/Toast/host/useToast';
import type { ToastRenderers } from '@/store/components/common/Toast/ToastHost';
import { useToast } from '@/store/components/common/Toast/useToast';
import { colours, corners, texts, touchSize } from '@/theme/looks';

import type { Section } from '../Section';

const short = 'Producto no disponible';
/**
 * Long enough to wrap, to show how a card grows with its text.
 */
const long =
  'No pudimos agregar todos los productos de tu pedido anterior: algunos están agotados en la tienda de Chapinero';

/**
 * The keys double as toast types and are cast to `ToastType` where they are used, so a key that
 * isn't a real type would pass the compiler unnoticed.
 */
const examples: Record<string, ToastOptions> = {
  success: { text2: 'Tu dirección principal se cambió correctamente' },
  error: { text1: short },
  add: { text2: 'Se ha agregado el producto al carrito' },
  info: {
    text1: 'Tu pedido va en camino',
    text2: 'Llega en 15 minutos',
    props: { enableClose: true },
  },
  infoDelete: { text2: 'Se ha eliminado el producto del carrito' },
};

/** A button for each type. */
const Showing = ({ show }: { show: (options: ToastOptions) => void }) => (
  <View style={looks.row}>
    {Object.entries(examples).map(([type, words]) => (
      <Press key={type} text={type} onPress={() => show({ ...words, type: type as ToastType })} />
    ))}
  </View>
);

/**
 * `Showing` uses this above its declaration, which works because it is read at render time, after
 * the module has loaded.
 */
const Press = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Button style={looks.button} onPress={onPress}>
    <Text style={looks.label}>{text}</Text>
  </Button>
);

/** The cards of a set, as they hang in their place. */
const Standing = ({ set }: { set: ToastRenderers }) => (
  <View style={looks.cards}>
    {Object.entries(examples).map(([type, words]) => (
      <View key={type}>{set[type as ToastType](words)}</View>
    ))}
    {set.error({ text1: long })}
    {set.success({ text2: long })}
    {set.info({ text1: 'Tu pedido', text2: long })}
  </View>
);

export const toasts: Section = {
  title: 'Avisos y esperas',
  pieces: {
    'showToastSuccess, arriba': function AtTop() {
      const { showToastSuccess } = useToast();
      // Spread after the options, so the top position wins over one in an example. `as const`
      // keeps `position` as the literal `top` and not a plain string.
      const place = { position: 'top', topOffset: SafeAreaService.getTopOffset() } as const;
      return <Showing show={(options) => showToastSuccess({ ...options, ...place })} />;
    },
    'showToastSuccess, sin más': function AtBottom() {
      // Passes the function on as it is, so the position is left to the toast code.
      const { showToastSuccess } = useToast();
      return <Showing show={showToastSuccess} />;
    },
    ToastService: () => <Showing show={ToastService.show} />,
    'showToast, uno tras otro': function Queued() {
      // Goes straight to the host's hook. Pressing several buttons in a row tries out the queue,
      // and the extra button tries out hiding.
      const { showToast, hideToast } = useHostToast();
      return (
        <>
          <Showing show={showToast} />
          <View style={looks.row}>
            <Press text="hideToast" onPress={hideToast} />
          </View>
        </>
      );
    },
    // Draws the renderers that the host's hook provides, while the next piece draws those that a
    // screen gets for its own style sheet.
    TOAST_TYPE_CONFIG: function OfTheApp() {
      return <Standing set={useHostToast().TOAST_TYPE_CONFIG} />;
    },
    toastConfig: function OfScreens() {
      const style = useStyles('toast-default');
      return <Standing set={useToast({ style }).toastConfig} />;
    },
    // The indicator gets a box of fixed height to sit in, since the gallery is not a full page.
    LoadingWithLogo: () => (
      <View style={looks.page}>
        <LoadingWithLogo />
      </View>
    ),
    // The same indicator with its defaults, with another circle size and with a text of its own.
    Loading: () => (
      <View style={looks.row}>
        <Loading />
        <Loading sizeCircle={30} />
        <Loading textLoading="Buscando tu pedido" style={{ textLoading: texts.secondary }} />
      </View>
    ),
  },
};

/**
 * Cards extend 16 past the padding on each side, and the space above keeps them clear of the
 * piece's heading.
 */
const looks = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: {
    minHeight: touchSize,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: corners.button,
    borderWidth: 1,
    borderColor: colours.choice,
  },
  label: { ...texts.body, color: colours.choice },
  cards: { gap: 16, paddingTop: 40, marginHorizontal: -16 },
  page: { height: 240 },
});

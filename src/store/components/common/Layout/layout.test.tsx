/*
 * Draws the layout blocks inside the real styleguide and extension providers and checks what
 * people would see. Rich text is tested for its placeholders, its children and its letters; grids
 * and tabs for whether the blocks within them keep their state. State is made visible by a counter
 * whose label holds its number of taps, so a block that was mounted anew would show 0 again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';

import type { BlockNode, CompiledHooks } from '@/framework/documents';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { StyleguideProvider, useStyleguide } from '@/framework/styles/StyleguideProvider';
import theme from '@/theme';
import { texts } from '@/theme/looks';

import { GridComponent } from './GridComponent';
import { GridComponentCustom } from './GridComponentCustom';
import { RichText } from './RichText';
import { TabPage } from './TabPage';
import { TabsController } from './TabsController';

function Counter({ name }: BlockNode) {
  const [taps, setTaps] = useState(0);
  return <Text onPress={() => setTaps(taps + 1)}>{`${name}: ${taps}`}</Text>;
}

/** Whatever has a sheet is drawn again after it. */
function ThemeSwitch() {
  const { setTheme } = useStyleguide();
  return <Text onPress={() => setTheme('night')}>noche</Text>;
}

/**
 * The keys are what the nodes below give as `componentName`, so a node with a new name needs an
 * entry here.
 */
const ui = {
  counter: Counter,
  'theme-switch': ThemeSwitch,
  'tabs-page': TabPage,
  'rich-text': RichText,
};
const guide = {
  theme,
  styles: {},
  CustomComponents: {},
  sharedComponents: { ui, icons: {}, utils: {} },
};
const counter = (name: string): BlockNode => ({ componentName: 'counter', name });

/**
 * Hooks reach a block through ExtensionProvider, not through its props. Each call makes new
 * elements and new data objects, so drawing again with the same arguments still gives the
 * providers fresh values.
 */
const draw = (Block: ComponentType<BlockNode>, node: BlockNode, hooks: CompiledHooks = {}) => (
  <StyleguideProvider config={guide}>
    <ExtensionProvider data={{ hooks }}>
      <Block {...node} />
    </ExtensionProvider>
  </StyleguideProvider>
);

describe('rich text', () => {
  const props = { text: 'Hola, {user.name}', context: 'useCustomer' };

  test('fills its placeholders once the hook has answered, which it asks once', async () => {
    // Holds the promise's `resolve` once the hook is called, so that the test decides when the
    // answer comes and can look at the text before it.
    let answer = (_: object) => {};
    const useCustomer = jest.fn(() => new Promise<object>((resolve) => (answer = resolve)));
    const drawing = () => draw(RichText, { props }, { useCustomer });
    const { rerender } = render(drawing());
    screen.getByText('Hola, {user.name}');
    // The async `act` lets the promise settle and the state that follows from it be drawn before
    // the next check.
    await act(async () => answer({ user: { name: 'Ana' } }));
    rerender(drawing());
    screen.getByText('Hola, Ana');
    // One call, with no arguments, although the block was drawn a second time after the answer.
    expect(useCustomer.mock.calls).toEqual([[]]);
  });

  test.each<[string, CompiledHooks]>([
    ['the screen lacks the hook', {}],
    ['the hook has no answer', { useCustomer: async () => null }],
    ['the hook fails', { useCustomer: () => Promise.reject(new Error()) }],
  ])('keeps its text when %s', async (_, hooks) => {
    render(draw(RichText, { props }, hooks));
    // Gives the hook's promise time to settle. Without it the check would pass merely because no
    // answer had come yet.
    await act(async () => {});
    screen.getByText('Hola, {user.name}');
  });

  test('draws its children only when it has no text', () => {
    const children = ['Uno, ', 'dos'].map((text) => ({
      componentName: 'rich-text',
      props: { text },
    }));
    const { rerender } = render(draw(RichText, { children }));
    screen.getByText('Uno, dos');
    rerender(draw(RichText, { props: { text: '' }, children }));
    expect(screen.queryByText(/Uno/)).toBeNull();
  });

  test("has the app's letters without a sheet, and those of the text around it within one", () => {
    const children = [{ componentName: 'rich-text', props: { text: 'dos' } }];
    render(draw(RichText, { children }));
    // No style of its own means that the inner text takes over the letters of the text around it,
    // as nested texts do in React Native.
    expect(screen.getByText('dos', { exact: true }).props.style).toBeUndefined();
    // From here on `screen` looks at this second drawing. `toBe` asks for the very same style
    // object, not just an equal one.
    render(draw(RichText, { props: { text: 'dos' } }));
    expect(screen.getByText('dos').props.style).toBe(texts.body);
  });
});

test.each([
  ['grid', GridComponent],
  ['grid-custom', GridComponentCustom],
])('the children of a %s keep their state when it is drawn again', (_, Grid) => {
  // The theme switch sits beside the counter as a sibling. Pressing it changes the theme, which
  // draws the grid again without any change to its node; a grid that gave its children new keys or
  // component types would mount the counter anew and show "arroz: 0".
  const props = { mode: 'scroll-view', style: 'home' };
  render(draw(Grid, { props, children: [counter('arroz'), { componentName: 'theme-switch' }] }));
  fireEvent.press(screen.getByText('arroz: 0'));
  fireEvent.press(screen.getByText('noche'));
  screen.getByText('arroz: 1');
});

test('a page of tabs is built when its tab is first selected, and keeps its state', () => {
  const names = ['Mercado', 'Hogar'];
  const node = {
    props: { items: names.map((label) => ({ label })) },
    children: names.map((name, index) => ({
      componentName: 'tabs-page',
      props: { index },
      children: [counter(name)],
    })),
  };
  render(draw(TabsController, node));
  fireEvent.press(screen.getByText('Mercado: 0'));
  // Hidden elements are included here, so this proves that the second page isn't built at all
  // rather than built and hidden.
  expect(screen.queryByText(/Hogar:/, { includeHiddenElements: true })).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'Hogar' }));
  screen.getByText('Hogar: 0');
  // This query leaves hidden elements out: the first page is still mounted, but with `display:
  // 'none'`.
  expect(screen.queryByText(/Mercado:/)).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: 'Mercado' }));
  // The tap from the beginning still counts, so the page was only hidden meanwhile.
  screen.getByText('Mercado: 1');
});

import { useEffect, useSyncExternalStore, type ComponentType, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { Text, View } from 'react-native';

import theme from '@/theme';
import { PluginProvider } from '@/framework/commerce/PluginProvider';
import type { BlockNode, Blocks, SheetMap, StateMachines } from '@/framework/documents';
import { GlobalStateProvider } from '@/framework/machines/GlobalStateProvider';
import { useGlobalState } from '@/framework/machines/useGlobalState';
import { EngineProvider } from '@/framework/screens/EngineProvider';
import { ExtensionComponent } from '@/framework/screens/ExtensionComponent';
import { useChildren } from '@/framework/screens/useChildren';
import { StyleguideProvider } from '@/framework/styles/StyleguideProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { countWrites, timeAddition } from './cart';

/** The same screen twice: from a document, and as somebody would write it by hand. */
const sections = 40;
const linesInSection = 4;

const styles: SheetMap = {
  'styles.bench': {
    section: { padding: '{spacing[2]}', backgroundColor: '{palette.primary.light}' },
    line: { flexDirection: 'row', gap: '{spacing[1]}' },
    text: { fontSize: '{fontSize[3]}', color: '{palette.secondary.dark}' },
  },
};

// Every node reads this, so that one change draws all of them again.
let turn = 0;
const readers = new Set<() => void>();
const useTurn = () =>
  useSyncExternalStore(
    (reader) => {
      readers.add(reader);
      return () => readers.delete(reader);
    },
    () => turn,
  );
const nextTurn = () => {
  turn++;
  readers.forEach((reader) => reader());
};

function Line({ props }: { props: { text: string } }) {
  const sheet = useStyles('bench');
  return (
    <View style={sheet.line}>
      <Text style={sheet.text}>{props.text}</Text>
      <Text style={sheet.text}>{useTurn()}</Text>
    </View>
  );
}

function Section({ children }: { children: ReactNode }) {
  const sheet = useStyles('bench');
  return (
    <View style={sheet.section} aria-label={String(useTurn())}>
      {children}
    </View>
  );
}

const SectionNode = (node: BlockNode) => <Section>{useChildren(node)}</Section>;

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);
const textOf = (section: number, line: number) => `Producto ${section * linesInSection + line}`;

const blocks: Blocks = {
  'store.bench': {
    children: numbers(sections).map((section) => ({
      componentName: 'section',
      children: numbers(linesInSection).map((line) => ({
        componentName: 'line',
        props: { text: textOf(section, line) },
      })),
    })),
  },
};

const ByHand = () => (
  <>
    {numbers(sections).map((section) => (
      <Section key={section}>
        {numbers(linesInSection).map((line) => (
          <Line key={line} props={{ text: textOf(section, line) }} />
        ))}
      </Section>
    ))}
  </>
);

const route = { key: 'bench', name: 'bench' };
const navigation = { setOptions() {} };
const entry = { type: 'Component' };
const ByEngine = () => (
  <ExtensionComponent route={route} navigation={navigation} screenProps={entry} />
);

const sharedComponents = {
  ui: { default: View, section: SectionNode as ComponentType<any>, line: Line },
  icons: {},
  utils: {},
};
const stateMachines: StateMachines = {
  machine: {
    counter: {
      config: {
        id: 'counter',
        initial: 'counting',
        context: { count: 0 },
        states: { counting: { on: { ADD: { actions: ['add'] } } } },
      },
    },
  },
  machineActions: { counter: { add: (context) => void context.count++ } },
};
const config = { theme, styles, sharedComponents, CustomComponents: {} };
const data = {
  blocks,
  rawHooks: { hooks: [] },
  routes: { rootType: 'Stack', initialRouteName: 'bench', screens: {} },
};

let addOne: () => void;
function Outside() {
  const machines = useGlobalState();
  useEffect(() => {
    addOne = () => machines.counter!.interpreted.send({ type: 'ADD' });
  }, [machines]);
  return null;
}
const Reader = () => <Text>{useGlobalState().counter!.actor[0].context.count}</Text>;

const Stack = ({ children }: { children: ReactNode }) => (
  <PluginProvider>
    <StyleguideProvider config={config}>
      <GlobalStateProvider stateMachines={stateMachines}>
        <EngineProvider data={data}>{children}</EngineProvider>
      </GlobalStateProvider>
    </StyleguideProvider>
  </PluginProvider>
);

const place = document.getElementById('root')!;

/** The milliseconds that some work takes, with the layout that follows from it. */
function timed(work: () => void): number {
  const start = performance.now();
  flushSync(work);
  void place.offsetHeight;
  return performance.now() - start;
}

function measure(Screen: ComponentType): { first: number; again: number } {
  const root: Root = createRoot(place);
  // The providers are there already when a customer opens a screen, so they don't count.
  flushSync(() => root.render(<Stack>{null}</Stack>));
  const first = timed(() =>
    root.render(
      <Stack>
        <Screen />
      </Stack>,
    ),
  );
  const again = timed(nextTurn);
  flushSync(() => root.unmount());
  return { first, again };
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;

/** Measures both in turns, so that a busy machine slows both alike. */
function compareScreens(rounds: number) {
  const byHand: ReturnType<typeof measure>[] = [];
  const byEngine: ReturnType<typeof measure>[] = [];
  for (let round = 0; round < rounds; round++) {
    const order = [() => byHand.push(measure(ByHand)), () => byEngine.push(measure(ByEngine))];
    for (const run of round % 2 ? order : order.reverse()) run();
  }
  // The first rounds warm the engine of the browser up.
  const of = (runs: typeof byHand, phase: 'first' | 'again') =>
    median(runs.slice(rounds / 5).map((run) => run[phase]));
  return {
    first: { byHand: of(byHand, 'first'), byEngine: of(byEngine, 'first') },
    again: { byHand: of(byHand, 'again'), byEngine: of(byEngine, 'again') },
  };
}

/** Milliseconds of an addition to a small cart and to a full one, measured in turns. */
async function compareCarts(rounds: number) {
  const times: Record<'small' | 'full', number[]> = { small: [], full: [] };
  for (let round = 0; round < rounds; round++) {
    times.small.push(await timeAddition(place, 5));
    times.full.push(await timeAddition(place, 200));
  }
  return { small: median(times.small), full: median(times.full) };
}

/** How many components draw again when the machine changes, on a screen with so many of its readers. */
async function countRedraws(readersShown: number): Promise<number> {
  const root = createRoot(place);
  flushSync(() =>
    root.render(
      <Stack>
        <ByEngine />
        <Outside />
        {numbers(readersShown).map((reader) => (
          <Reader key={reader} />
        ))}
      </Stack>,
    ),
  );
  const pause = () => new Promise((resolve) => setTimeout(resolve, 50));
  await pause();
  const { drawn } = window as unknown as { drawn: { again: number } };
  drawn.again = 0;
  addOne();
  await pause();
  const { again } = drawn;
  root.unmount();
  return again;
}

Object.assign(window, { compareScreens, countRedraws, compareCarts, countWrites });

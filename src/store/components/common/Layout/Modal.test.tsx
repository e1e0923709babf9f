/*
 * Checks when the modal block opens, by a press and by itself, against mocked state machines. The
 * helper fills in the sign-in state and the two pop-up flags before it renders, because the block
 * reads them while drawing and decides on opening by itself only once, after mounting.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Layout } from '@/framework/screens/Layout';

import { Modal } from './Modal';

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only if the
 * names begin with "mock". It is read when getData is called, so tests can swap its entries.
 */
const mockMachines: Record<string, object> = {};
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: (name: string) => mockMachines[name] } }),
}));
jest.mock('@/framework/screens/useChildren', () => ({
  useChildren: () => jest.requireActual('react').createElement('Text', {}, 'Inicia sesión'),
}));

/**
 * The empty string stands for a flag that is not decided yet, which differs from false.
 */
type Flag = boolean | '';

function open(value: string, openEvent: any, [update, promotional]: [Flag, Flag]) {
  mockMachines.authentication = { value };
  mockMachines.popUpsManager = {
    context: { enableUpdatePopUps: update, enablePromotionalPopUps: promotional },
  };
  const block = (
    <Layout>
      <Modal componentName="modal" props={{ text: 'Ver más', openEvent }} />
    </Layout>
  );
  render(block);
  return () => screen.rerender(block);
}
const isOpen = () => screen.queryByText('Inicia sesión') !== null;

// Anyone but a guest needs "button"; a customer who is still loading doesn't count as a guest.
test.each<[string, string, string | undefined, boolean]>([
  ['guests', 'unauthorized', 'pop-up', true],
  ['guests', 'unauthorized', undefined, true],
  ['customers', 'authorized', 'button', true],
  ['customers', 'authorized', 'pop-up', false],
  ['who is signing in', 'loading', undefined, false],
])('for %s (%s) the button of "%s" opens it: %s', (_, value, openEvent, opens) => {
  open(value, openEvent, ['', '']);
  expect(isOpen()).toBe(false);
  fireEvent.press(screen.getByText('Ver más'));
  expect(isOpen()).toBe(opens);
});

// Opening needs a guest, no update to tell and a promotional flag that is exactly false. An empty
// flag is falsy too, yet must keep the modal closed.
test.each<[string, string, [Flag, Flag], boolean]>([
  ['the other pop-ups had their turn', 'unauthorized', [false, false], true],
  ['nothing was decided yet', 'unauthorized', ['', ''], false],
  ['another may still show', 'unauthorized', [false, true], false],
  ['an update is told', 'unauthorized', [true, false], false],
  ['somebody has signed in', 'authorized', [false, false], false],
])('when %s (%s, %s), it opens by itself: %s', (_, value, flags, opens) => {
  const drawAgain = open(value, 'pop-up', flags);
  expect(isOpen()).toBe(opens);
  // A change after the first draw doesn't open it.
  mockMachines.popUpsManager = { context: { enablePromotionalPopUps: false } };
  drawAgain();
  expect(isOpen()).toBe(opens);
});

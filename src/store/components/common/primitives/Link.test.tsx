/*
 * Presses a link for different targets and checks which action follows. Navigation, modal and
 * opening functions are replaced by ones that record a name and target in one shared mock, so the
 * order across them can be compared too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { Link } from './Link';

const mockDone = jest.fn();
const mockDo = (name: string) => (target?: unknown) => mockDone(name, target);
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ reset: mockDo('reset'), goBack: mockDo('go back') }),
}));
// The rest of the module stays real, so isAddress itself decides what goes outside.
jest.mock('@/framework/links/openAddress', () => ({
  ...jest.requireActual('@/framework/links/openAddress'),
  // It has to return a promise, because the link calls catch on the result.
  openAddress: async (address: string) => mockDone('open outside', address),
}));
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockDo('open') }));
jest.mock('@/state/store/activeSalesChannel', () => ({ activeHome: () => '/vrumo' }));
jest.mock('@/framework/screens/UIProvider', () => ({
  useModalOperations: () => ({ closeModal: mockDo('close the modal') }),
}));

const history = { index: 0, routes: [{ name: 'main' }] };

// The last three rows show precedence: external_url wins over a reset, and a reset over "goBack".
test.each<[ComponentProps<typeof Link>, string, unknown]>([
  [{ href: '/home' }, 'open', '/home'],
  [{ href: '' }, 'open', '/vrumo'],
  [{ href: 'tel:+576015550100' }, 'open outside', 'tel:+576015550100'],
  [{ href: 'goBack' }, 'go back', undefined],
  [{ href: 'goBack', resetAndRedirectTo: history }, 'reset', history],
  [{ href: 'goBack', resetAndRedirectTo: history, external_url: true }, 'open outside', 'goBack'],
])('%j closes the modal, then does: %s', (props, name, target) => {
  // With a text the link is drawn as Text, without one as a touchable; both must act alike.
  for (const text of ['Ver', undefined]) {
    mockDone.mockClear();
    render(<Link {...props} text={text} />);
    fireEvent.press(screen.getByRole('link'));
    expect(mockDone.mock.calls).toEqual([
      ['close the modal', undefined],
      [name, target],
    ]);
    screen.unmount();
  }
});

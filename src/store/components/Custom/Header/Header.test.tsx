import { render, waitFor } from '@testing-library/react-native';

import { initialMessage } from '@/device/pushMessages';
import { enqueueEvent } from '@/framework/links/pendingUrls';

import { Header } from './Header';

const mockLinkTo = jest.fn();
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockLinkTo }));
jest.mock('@/device/pushMessages', () => ({ initialMessage: jest.fn() }));
jest.mock('../SearchInput/SearchInputComponent', () => ({ SearchInputComponent: () => null }));
jest.mock('@/framework/commerce/useCommons', () => {
  const commons = {
    Navigation: { linkTo: (path: string) => mockLinkTo(path) },
    StateMachine: { getData: () => null },
  };
  return { useCommons: () => commons };
});

test('the home opens the link and the push message that brought the customer', async () => {
  enqueueEvent('movil.norvanta.domicilios://?slug=panela');
  jest.mocked(initialMessage).mockResolvedValueOnce({ data: { store: '1', slug: 'arepas' } });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  render(<Header props={{}} />);
  await waitFor(() =>
    expect(mockLinkTo.mock.calls).toEqual([['/product/panela/p'], ['/product/arepas/p']]),
  );
});

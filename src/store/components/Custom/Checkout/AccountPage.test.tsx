import { render, waitFor } from '@testing-library/react-native';

import { WebPage } from '@/device/webPage';

import { openLists } from '../../../../../tests/content/hooks/openLists';
import { AccountPage } from './AccountPage';

jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const { signIn, letSignInRunOut, inApp } = openLists();

test('a sign-in that has run out is renewed before the web store gets it', async () => {
  await signIn();
  await letSignInRunOut();
  render(inApp(<AccountPage path="/account" title="Tarjetas" />));
  await waitFor(() => expect(WebPage).toHaveBeenCalled());
  const { script } = jest.mocked(WebPage).mock.lastCall![0];
  expect(script).toMatch(/VtexIdclientAutCookie_norvanta=\w{10}/);
});

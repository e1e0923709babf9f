import { render, waitFor } from '@testing-library/react-native';

import { WebPage } from '@/device/webPage';
import { setCookie } from '@/state/token/setCookie';
import { tokenStore } from '@/state/token/tokenStore';

import { eva, openLists } from '../../../../../tests/content/hooks/openLists';
import { AccountPage } from './AccountPage';

jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/framework/styles/useStyles', () => ({ useStyles: () => ({}) }));

const { signIn, control, inApp } = openLists();

test('a sign-in that has run out is renewed before the web store gets it', async () => {
  await signIn();
  const { email } = eva;
  await tokenStore.write(await control('POST', 'tokens', { email, expiresInDays: 90 }));
  await setCookie('VtexIdclientAutCookie_norvanta', 'old');
  await setCookie('VtexIdclientAutCookie', 'old');
  render(inApp(<AccountPage path="/account" title="Tarjetas" />));
  await waitFor(() => expect(WebPage).toHaveBeenCalled());
  const { script } = jest.mocked(WebPage).mock.lastCall![0];
  expect(script).toMatch(/VtexIdclientAutCookie_norvanta=\w{10}/);
});

import { fireEvent, render, screen } from '@testing-library/react-native';

import { cookieJar } from '@/device/cookies';
import { useCartStore } from '@/state/cart/useCartStore';

import { UserInformationModal } from './UserInformationModal';

const mockMachines: Record<string, any> = {};
const mockHooks = { useGetDataToCart: jest.fn(), useUserInformation: jest.fn() };
const mockNotice = jest.fn();
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: (name: string) => mockMachines[name] } }),
}));
jest.mock('@/state/session/signedInUser', () => ({
  signedInUser: () => mockMachines.authentication.context.user,
}));
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/device/shortNotice', () => ({ showShortNotice: (text: string) => mockNotice(text) }));

const support = 'soporte@norvanta.example';
const draw = (props: object) =>
  render(<UserInformationModal componentName="userInformationModal" props={props} />);
const findButton = () => screen.queryByLabelText('Información para soporte');

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  mockMachines.authentication = { value: 'authorized', context: { user: { email: support } } };
});

test.each([
  ['the support account', 'authorized', 'Soporte@Norvanta.example', support, true],
  ['another customer', 'authorized', 'ana@example.co', support, false],
  ['a guest with its address', 'unauthorized', support, support, false],
  ['anybody, without a support account', 'authorized', '', '', false],
])('%s sees the button or not', (_, value, email, emailIdentification, sees) => {
  mockMachines.authentication = { value, context: { user: { email } } };
  draw({ isActive: true, emailIdentification });
  expect(findButton() !== null).toBe(sees);
});

test('it shows both carts and keeps a record, with the secrets masked', async () => {
  const cookie = (name: string, value: string) => ({ [name]: { name, value } });
  jest.spyOn(cookieJar, 'get').mockResolvedValue({
    ...cookie('VtexIdclientAutCookie', 'sign-in-proof'),
    ...cookie('vtex_session', 'session-token'),
    ...cookie('vtex_segment', 'segment-token'),
  });
  const address = { street: 'Calle 8', state: 'Amazonas', city: 'Leticia', postalCode: '91001' };
  mockHooks.useGetDataToCart.mockResolvedValue({
    useGetDataToCart: { shippingData: { selectedAddresses: [address] } },
  });
  mockMachines.geoManager = { context: { addAddressForm: { street: 'Carrera 7' } } };
  useCartStore.setState({ orderFormId: 'cart-1' });

  draw({ isActive: true, emailIdentification: support });
  fireEvent.press(findButton()!);
  screen.getByText('Estamos cargando la información...');
  await screen.findByText('Calle 8, Amazonas, Leticia, 91001');
  screen.getByText('Carrera 7, , , ');
  expect(mockHooks.useUserInformation.mock.lastCall[0].input).toEqual({
    email: support,
    session: '*********oken',
    segment: 'segment-token',
    orderFormId: 'cart-1',
  });

  fireEvent.press(screen.getByText('Cookies'));
  screen.getByText('*********roof');
  screen.getByText('*********oken');
  expect(screen.getAllByText('Copiar')).toHaveLength(2);
});

test.each([
  ['told on a screen with the overlay, whoever shops there', true, [['Error: Sin datos']]],
  ['left to others where it is switched off', false, []],
])('an uncaught failure is %s', (_, isActive, told) => {
  let handler = jest.fn();
  const earlier = handler;
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => handler,
      setGlobalHandler: (next: jest.Mock) => (handler = next),
    },
  });
  mockNotice.mockClear();
  const { unmount } = draw({ isActive });
  handler(new Error('Sin datos'), false);
  expect(mockNotice.mock.calls).toEqual(told);
  expect(earlier).toHaveBeenCalledWith(new Error('Sin datos'), false);
  unmount();
  expect(handler).toBe(earlier);
});

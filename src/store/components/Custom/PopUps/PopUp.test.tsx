import { act, screen } from '@testing-library/react-native';

import { onBackPress } from '@/device/backButton';
import { openUrl } from '@/device/links';
import { storage } from '@/device/storage';
import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';
import { useExpressLink } from '@/state/links/expressLinks';

import { PopUp } from './PopUp';
import * as phone from './testing/phone';

jest.mock('@/device/backButton', () => ({ onBackPress: jest.fn(() => () => {}) }));
jest.mock('@/device/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn(), hasRoute: () => true }));

const minute = 60_000;
const setFlag = (kind: 'UPDATE' | 'PROMOTIONAL', isActive: boolean) =>
  phone.send('popUpsManager', `ACTIVE-${kind}-POPUPS`, { isActive });
const flags = () => Object.values(stateMachines.getData('popUpsManager')!.context);

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2025-03-03T17:00:00Z') });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.clearAllMocks();
  phone.startPhone();
  await storage.removeItem('LAST_CLOSED_DATE_GENERIC');
});

const draw = (name: string, props?: object, route?: string) =>
  phone.draw(
    <PopUp
      name={name}
      props={{ openWith: { active: true }, button: { link: 'ofertas' }, ...props }}
    />,
    route,
  );
const { press, navigation } = phone;
const isShown = () => phone.shown() !== undefined;
const follow = { promotion: 'Ver la promoción', update: 'Ver la actualización' };

test.each([
  ['PopUpPromotional', 'home', false, true],
  ['PopUpPromotional', 'home', true, false],
  ['PopUpPromotional', 'product', false, false],
  ['PopUpPromotionalVrumo', 'home_vrumo', true, true],
  ['PopUpPromotionalVrumo', 'home', true, false],
  ['PopUpUpdate', 'product', false, true],
  ['PopUpUpdate', 'home', true, false],
  ['PopUpUpdateVrumo', 'home_vrumo', true, true],
  ['PopUpUpdateVrumo', 'home', false, false],
  ['constructor', 'home', false, false],
])('%s on "%s", in the express store: %s, shows: %s', async (name, route, vrumo, shows) => {
  await phone.send('settingsStore', 'SWITCH_STORE', { vrumo });
  await setFlag('PROMOTIONAL', true);
  await draw(name, {}, route);
  expect(isShown()).toBe(shows);
});

test('an update comes first, without the tabs, and then lets a promotion show', async () => {
  await draw('PopUpUpdate', { enableClose: true });
  expect(flags()).toEqual([true, false]);
  expect(navigation.setOptions.mock.lastCall).toEqual([{ hidesTabBar: true }]);
  await press('Cerrar');
  expect(isShown()).toBe(false);
  expect(flags()).toEqual([false, true]);
  expect(navigation.setOptions.mock.lastCall).toEqual([{ hidesTabBar: false }]);
});

test.each([
  ['is off', { openWith: { active: false, afterDate: '2020-01-01' }, typeOpen: 'afterDate' }],
  ['nobody could pass', { button: { linkAndroid: 'https://example.co/app' } }],
  ['leads to a page that the app lacks', { button: { link: 'novedades' } }],
])('an update that %s isn’t drawn, and promotions don’t wait for it', async (_, props) => {
  await draw('PopUpUpdate', props);
  expect(isShown()).toBe(false);
  expect(flags()).toEqual(['', '']);
  expect(navigation.setOptions).not.toHaveBeenCalled();
});

test.each<[string, object, address: string, stays: boolean]>([
  ['outside', { linkIOS: 'https://example.co/ios', link: 'x' }, 'https://example.co/ios', true],
  ['a page', { link: 'ofertas' }, '/ofertas', true],
  ['a list', { link: 'despensa', typeLink: '/plp-search/' }, '/plp-search/despensa', false],
  ['a product', { link: 'arroz', typeLink: 'product' }, '/product/arroz/p', false],
])('an update that leads to %s', async (_, button, address, stays) => {
  await draw('PopUpUpdate', { button });
  expect(screen.queryByLabelText('Cerrar')).toBeNull();
  expect(onBackPress).not.toHaveBeenCalled();
  await press(follow.update);
  expect([linkTo, openUrl].flatMap((open) => jest.mocked(open).mock.calls)).toEqual([[address]]);
  expect(isShown()).toBe(stays);
  // Following an update doesn't count as closing it.
  expect(flags()).toEqual([true, false]);
});

test('an update about the express store takes nobody there by itself', async () => {
  await draw('PopUpUpdate', { button: { link: 'vrumo/plp-search/licores' } });
  expect(isShown()).toBe(true);
  expect(useExpressLink.getState().path).toBeUndefined();
});

test('a promotion waits for its turn, and stays away for as long as it says', async () => {
  await draw('PopUpPromotional', { cooldownMinutes: 4 });
  expect(isShown()).toBe(false);
  await setFlag('PROMOTIONAL', true);
  expect(isShown()).toBe(true);
  await act(async () => jest.mocked(onBackPress).mock.lastCall![0]());
  expect([isShown(), flags()[1]]).toEqual([false, false]);

  jest.setSystemTime(Date.now() + 2 * minute);
  await setFlag('PROMOTIONAL', true);
  expect([isShown(), flags()[1]]).toEqual([false, false]);
  expect(console.log).toHaveBeenCalledWith('Modal oculto. Faltan 2 minutos.');

  jest.setSystemTime(Date.now() + 2 * minute);
  await setFlag('PROMOTIONAL', true);
  expect(isShown()).toBe(true);
});

test('a promotion that was closed before the clock was turned back doesn’t stay away until then', async () => {
  await setFlag('PROMOTIONAL', true);
  await draw('PopUpPromotional', { cooldownMinutes: 4 });
  await press('Cerrar');
  jest.setSystemTime(new Date('2025-03-02T17:00:00Z'));
  await setFlag('PROMOTIONAL', true);
  expect(isShown()).toBe(true);
});

test('a promotion that lost its turn while its last closing was looked up stays away', async () => {
  let answer = (_: string | null) => {};
  jest.spyOn(storage, 'getItem').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await setFlag('PROMOTIONAL', true);
  await draw('PopUpPromotional');
  await setFlag('PROMOTIONAL', false);
  await act(async () => answer(null));
  expect(isShown()).toBe(false);
});

test.each<[string, object, stays: boolean]>([
  ['outside', { button: { link: 'https://example.co' } }, true],
  [
    'outside and may be closed',
    { button: { link: 'https://example.co' }, enableClose: true },
    false,
  ],
  ['into the app', {}, false],
])('a promotion that leads %s', async (_, props, stays) => {
  await setFlag('PROMOTIONAL', true);
  await draw('PopUpPromotional', props);
  await press(follow.promotion);
  expect(isShown()).toBe(stays);
  expect(await storage.getItem('LAST_CLOSED_DATE_GENERIC')).toBe(stays ? null : `${Date.now()}`);
});

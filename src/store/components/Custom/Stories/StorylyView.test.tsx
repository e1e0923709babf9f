import { act, render, screen } from '@testing-library/react-native';

import { openUrl } from '@/device/links';
import { Modal } from '@/device/modal';
import { StoriesStrip } from '@/device/stories';
import { reportError } from '@/framework/telemetry/reportError';
import { useCartStore } from '@/state/cart/useCartStore';

import { StorylyView } from './StorylyView';

jest.mock('@/device/settings', () => ({
  settings: {
    ...jest.requireActual('@/device/settings').settings,
    NORVANTA_WEB_STORE: 'https://tienda.example',
    NORVANTA_STORIES_TOKEN: 'a.build.token',
  },
}));
jest.mock('@/device/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/device/stories', () => ({ hasStories: true, StoriesStrip: jest.fn(() => null) }));
jest.mock('@/framework/telemetry/reportError', () => ({ reportError: jest.fn(async () => {}) }));
const mockLinkTo = jest.fn();
let mockIsExpress = false;
const mockContexts: Record<string, object> = {
  authentication: { user: { id: '7', email: 'ana@mail.co' } },
};
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: {
      getData: (name: string) => ({
        context: mockContexts[name] ?? {
          settings: [{ active: !mockIsExpress }, { active: mockIsExpress }],
        },
      }),
    },
  }),
}));
jest.useFakeTimers();

const closeStory = jest.fn();
const press = (url?: string) =>
  act(async () => jest.mocked(StoriesStrip).mock.lastCall![0].onPress(url, closeStory));
const isOpening = () => screen.UNSAFE_getByType(Modal).props.visible;

beforeEach(() => {
  jest.clearAllMocks();
  mockIsExpress = false;
});

const list = '/plp-search/';
const origin = 'https://tienda.example/';
test.each([
  ['arroz-premium-x-500-g/p', '/product/arroz-premium-x-500-g/p', ''],
  ['arroz-premium-x-500-g/p?skuId=12', '/product/arroz-premium-x-500-g/p?skuId=12', ''],
  ['13361', `${list}?collection=13361`, '/vrumo'],
  ['13361/20', `${list}13361/20`, '/vrumo'],
  ['supermercado', `${list}supermercado`, '/vrumo'],
  ['supermercado/despensa?order=x', `${list}supermercado/despensa`, '/vrumo'],
  ['medicamentos/salud/dolor/', `${list}medicamentos/salud/dolor`, '/vrumo'],
])('a story that leads to %s opens %s', async (page, path, expressPrefix) => {
  render(<StorylyView />);
  await press(origin + page);
  expect(closeStory).toHaveBeenCalledTimes(1);
  expect(isOpening()).toBe(true);
  act(() => jest.advanceTimersByTime(4000));
  expect(isOpening()).toBe(false);

  mockIsExpress = true;
  await press(origin + page);
  expect(mockLinkTo.mock.calls).toEqual([[path], [expressPrefix + path]]);
  expect(reportError).not.toHaveBeenCalled();
});

test.each([
  ['busca?_q=arroz', 'Link no soportado o búsqueda libre detectada'],
  ['', 'El link no coincide con ninguna regla de navegación'],
])('a story that leads to "%s" is closed and reported', async (page, message) => {
  useCartStore.setState({ orderFormId: 'cart-1' });
  render(<StorylyView />);
  await press(origin + page);
  expect(closeStory).toHaveBeenCalled();
  expect(isOpening()).toBe(false);
  expect(mockLinkTo).not.toHaveBeenCalled();
  expect(reportError).toHaveBeenCalledWith({
    segment: 'Storyly_Navigation',
    tipo: 'NAVIGATION_ERROR',
    mensaje: message,
    attributes: {
      url_original: origin + page,
      error_detail: `Error: ${message}`,
      component: 'StoriesContainer',
      email: 'ana@mail.co',
      user_id: '7',
      order_form_id: 'cart-1',
      error_message: message,
    },
  });
});

test('a story that leads elsewhere opens that outside the app', async () => {
  render(<StorylyView />);
  await press('https://otra.example/receta');
  expect(closeStory).toHaveBeenCalledTimes(1);
  expect(openUrl).toHaveBeenCalledWith('https://otra.example/receta');
  expect([isOpening(), mockLinkTo.mock.calls]).toEqual([false, []]);
});

test('a story without a link does nothing', async () => {
  render(<StorylyView />);
  await press(undefined);
  expect(closeStory).not.toHaveBeenCalled();
});

test.each([
  [undefined, 'a.build.token'],
  [{ storylyId: 'its.own.token' }, 'its.own.token'],
  [{ storylyId: null }, undefined],
  [{ storylyId: '' }, undefined],
  [{ isActive: false }, undefined],
])('a block with %j shows the stories of %s', (props, token) => {
  render(<StorylyView props={props} />);
  expect(jest.mocked(StoriesStrip).mock.lastCall?.[0].token).toBe(token);
  expect(screen.toJSON() === null).toBe(token === undefined);
});

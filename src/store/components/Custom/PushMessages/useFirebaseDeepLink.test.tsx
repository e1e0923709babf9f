import { act, renderHook } from '@testing-library/react-native';

import { newTrace } from '@/device/performance';
import { validateSC } from '@/state/store/validateSC';

import { useFirebaseDeepLink } from './useFirebaseDeepLink';

const mockLinkTo = jest.fn();
const mockSettings = { availableVrumo: true };
jest.mock('@/framework/commerce/useCommons', () => {
  const commons = {
    Navigation: { linkTo: (path: string) => mockLinkTo(path) },
    StateMachine: { getData: () => ({ value: 'default', context: mockSettings }) },
  };
  return { useCommons: () => commons };
});
const mockChangeStore = jest.fn();
jest.mock('@/state/store/useChangeStore', () => ({
  useChangeStore: () => ({ changeStore: mockChangeStore }),
}));
jest.mock('@/state/store/validateSC', () => ({ validateSC: jest.fn() }));
jest.mock('@/device/performance', () => ({ newTrace: jest.fn() }));

const trace = {
  putAttribute: jest.fn(),
  start: jest.fn(async () => {}),
  stop: jest.fn(async () => {}),
};

async function route(data: object) {
  const { result } = renderHook(useFirebaseDeepLink);
  await act(() => result.current.getRouteFirebaseDeepLink({ data }));
  expect(result.current.isLoading).toBe(false);
}

beforeEach(() => {
  jest.clearAllMocks();
  mockSettings.availableVrumo = true;
  jest.mocked(newTrace).mockReturnValue(trace as any);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test.each([
  ['1', { store: '5', category: 'licores' }, '/vrumo/plp-search/licores', [false, true]],
  ['5', { store: 1, slug: 'x' }, '/product/x/p', [true, false]],
  ['5', { store: '5', collectionId: '9' }, '/vrumo/plp-search?collection=9', undefined],
  ['5', { category: 'licores' }, '/vrumo/plp-search/licores', undefined],
  ['1', { slug: 'x', category: 'y' }, '/product/x/p', undefined],
  ['1', {}, undefined, undefined],
])('in store %s the message %j opens %s', async (channel, data, path, change) => {
  jest.mocked(validateSC).mockResolvedValue({ channel });
  await route(data);
  expect(mockLinkTo.mock.calls).toEqual(path ? [[path]] : []);
  expect(mockChangeStore.mock.calls).toEqual(change ? [change] : []);
  expect(trace.stop).toHaveBeenCalledTimes(1);
});

test('an express store that does not serve the customer is shown, not entered', async () => {
  mockSettings.availableVrumo = false;
  jest.mocked(validateSC).mockResolvedValue({ channel: '1' });
  await route({ store: '5', category: 'licores' });
  expect(mockChangeStore).not.toHaveBeenCalled();
  expect(mockLinkTo).toHaveBeenCalledWith('/vrumo/plp-search/licores');
});

test('without a session, without a trace, the product still opens', async () => {
  jest.mocked(validateSC).mockRejectedValue(new Error('no segment'));
  jest.mocked(newTrace).mockImplementation(() => {
    throw new Error('no telemetry');
  });
  await route({ store: '5', slug: 'x' });
  expect(mockLinkTo).toHaveBeenCalledWith('/product/x/p');
});

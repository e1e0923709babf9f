/*
 * Follows the three results of the hook: an offer, null for none, and undefined while the look-up
 * runs. `findWarrantyOffer` is replaced by promises that stay open until a test ends them with
 * `answer`, so answers can arrive late or out of order. Each test starts with the switch on and
 * outside the express store.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { priceOf, rice } from '@/state/catalog/cardFixtures';

import { findWarrantyOffer } from './findWarrantyOffer';
import type { WarrantyOffer } from './types';
import { useWarrantyOffer } from './useWarrantyOffer';

let mockIsExpress = false;
jest.mock('@/state/store/useIsExpress', () => ({ useIsExpress: () => mockIsExpress }));
// `canHaveWarranty` stays real, so the categories of the products below do matter.
jest.mock('./findWarrantyOffer', () => ({
  ...jest.requireActual('./findWarrantyOffer'),
  findWarrantyOffer: jest.fn(),
}));

const oven = (itemId: string, categories = ['/electrodomesticos-y-tecnologia/hornos/']) => ({
  ...rice,
  price: priceOf(900_000, { itemId }),
  categories,
});
const offerFor = (sku: string) => ({ warrantyPlu: `warranty of ${sku}` }) as WarrantyOffer;

/** Ends the look-up of a SKU. */
const answers = new Map<string, (offer?: WarrantyOffer) => void>();
/**
 * Works only for a SKU that the hook has already asked about; otherwise the map has no function to
 * call.
 */
const answer = (sku: string, offer?: WarrantyOffer) => act(async () => answers.get(sku)!(offer));

const switchOn = (isActive: boolean) =>
  act(() => {
    const context = { configExtendedWarranty: { isActive } } as never;
    useCmsConfigStore.setState({ context });
  });

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // Forgets the calls of earlier tests, which the check that nobody asked relies on.
  jest
    .mocked(findWarrantyOffer)
    .mockClear()
    .mockImplementation(({ plu }) => new Promise((resolve) => answers.set(plu, resolve)));
  switchOn(true);
  mockIsExpress = false;
});

test('an offer is never that of another product, however quickly they change', async () => {
  const { result, rerender } = renderHook(useWarrantyOffer, { initialProps: oven('1') });
  await answer('1', offerFor('1'));
  expect(result.current).toEqual(offerFor('1'));
  rerender(oven('2'));
  // The offer for 1 is still in the state, but it is kept with its SKU and so isn't shown for 2.
  expect(result.current).toBeUndefined();
  rerender(oven('3'));
  // This answer comes when 3 is already on the page; the effect for 2 has been cleaned up, so it
  // is dropped.
  await answer('2', offerFor('2'));
  expect(result.current).toBeUndefined();
  await answer('3');
  expect(result.current).toBeNull();
});

test.each([
  ['in the express store', true, true],
  ['elsewhere', false, false],
])('where products are sold alone nobody asks for one: %s', (_, isExpress, isSoldHere) => {
  mockIsExpress = isExpress;
  const { result } = renderHook(() => useWarrantyOffer(oven('1'), isSoldHere));
  expect(result.current).toBeNull();
  expect(findWarrantyOffer).not.toHaveBeenCalled();
});

test('there is none for groceries, without a SKU, and while the switch is off', async () => {
  const { result, rerender } = renderHook(useWarrantyOffer, { initialProps: oven('1') });
  await answer('1', offerFor('1'));
  rerender(rice);
  expect(result.current).toBeNull();
  rerender({ ...oven(''), id: '' });
  expect(result.current).toBeNull();
  rerender(oven('1'));
  // Nothing replaced the offer found for 1 meanwhile, so it is back at once, before any new
  // answer.
  expect(result.current).toEqual(offerFor('1'));
  // The switch is read in each render, so turning it off hides even an offer that was found.
  switchOn(false);
  expect(result.current).toBeNull();
});

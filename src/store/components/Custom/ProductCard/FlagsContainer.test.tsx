import { render, screen } from '@testing-library/react-native';

import { Picture } from '@/device/picture';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import type { NormalizedProduct, PayXGetYOffers } from '@/state/catalog/types';
import { normalizeFlagsFiltered } from '@/state/machines/cmsManager/normalizeFlagsFiltered';

import { FlagsContainer } from './FlagsContainer';
import { PayXGetYFlag } from './PayXGetYFlag';

const pictures = () => screen.UNSAFE_queryAllByType(Picture).map(({ props }) => props.source);

describe('a flag of the content team', () => {
  const marked: NormalizedProduct = {
    ...rice,
    id: '300',
    categoryId: '12',
    productClusters: [{ id: '13361', name: 'Ofertas' }],
  };
  const flag = {
    imgUrl: 'flag.png',
    position: 'bottom-rigth',
    dateStart: '2020-01-01',
    dateEnd: '2999-01-01',
    status: true,
  };
  test.each([
    ['skus', '8999, 9001 ,9002', true],
    ['skus', '90011,300', false],
    ['product', '300', true],
    ['product', '9001', false],
    ['category', '12', true],
    ['category', '1', false],
    ['collection', '13361', true],
    ['collection', '13', false],
    ['brand', '300', false],
    ['toString', '300', false],
    ['skus', undefined, false],
  ])('of %s %s marks the product: %s', (type, id, isShown) => {
    const flagsFiltered = normalizeFlagsFiltered([{ ...flag, type, id: id! }]);
    render(<FlagsContainer product={marked} style={{}} isPLP flagsFiltered={flagsFiltered} />);
    expect(pictures()).toEqual(isShown ? ['flag.png'] : []);
  });
});

describe('the discount', () => {
  const reduced = (id: 'tcnPrice' | 'codensaElectroPrice', value: number) => ({
    ...rice,
    price: priceOf(850, { listPrice: 1000, discountPercentage: 15, tcDiscount: { id, value } }),
  });

  test.each([
    ['with the own card', reduced('tcnPrice', 800), true, '-15%', ['own.png']],
    ['with a partner card', reduced('codensaElectroPrice', 800), true, '-15%', ['partner.png']],
    ['with a card, on its page', reduced('tcnPrice', 800), false, '-15%', ['own.png']],
    ['without one', reduced('tcnPrice', 850), true, '-15%', []],
    ['without one, on its page', reduced('tcnPrice', 850), false, undefined, []],
    ['of nothing', rice, true, undefined, []],
    ['unknown', { ...rice, price: priceOf(1, { discountPercentage: NaN }) }, true, undefined, []],
  ])('%s', (_, product, isPLP, text, logos) => {
    const tCardPromotionFlags = {
      tabladepreciostcn: 'own.png',
      tabladeprecioscodensa: 'partner.png',
    };
    useCmsConfigStore.setState({ context: { tCardPromotionFlags } });
    render(<FlagsContainer product={product} style={{}} isPLP={isPLP} />);
    expect(!!screen.queryByText(/%/)).toBe(text !== undefined);
    if (text) screen.getByText(text);
    expect(pictures()).toEqual(logos);
  });
});

describe('pay X, get Y', () => {
  const two = { name: 'Paga 2 - Lleva 3', payX: '2', getY: '3' };
  const six = { name: 'Paga 4 - Lleva 6 - 33%', payX: '4', getY: '6', getPerc: ' 33%' };
  const second = { name: 'Paga 1 - Lleva 2 - 50% en el segundo', payX: '1', getY: '2' };
  const other = { ...second, name: 'Paga 1 - Lleva 2 - 2do al 50%' };
  const half = { ...two, name: 'Paga 2 - Lleva 3 - 50% de descuento en la unidad 3' };

  test.each<[PayXGetYOffers, boolean, string[]]>([
    [{ buyOneGetOne: two, moreForLess: six }, true, ['Pague 2', 'Lleve 3']],
    [{ moreForLess: six }, true, ['Pague 4', 'Lleve 6', '2 a -33%']],
    [{ buyOneGetOne: two, moreForLess: six }, false, ['Paga 2 lleva 3', 'Paga 4 lleva 6\n33%']],
    [{ moreForLess: two }, false, ['Paga 2 lleva 3\n\u00a0']],
    [{ moreForLess: half }, true, ['Pague 2', 'Lleve 3', '1 a -50%']],
    [{ buyOneGetOne: two, moreForLess: half }, true, ['Pague 2', 'Lleve 3']],
    [{ moreForLess: { ...two, name: 'Paga 2 - Lleva 3 - 100%' } }, true, ['Pague 2', 'Lleve 3']],
    [{ buyOneGetOne: { ...two, name: 'Paga 2 - Lleva 3 - 33%' } }, true, ['Pague 2', 'Lleve 3']],
    [{ buyOneGetOne: half }, true, ['Pague 2', 'Lleve 3', '1 a -50%']],
    [{ buyOneGetOne: second }, true, ['Pague 1', 'Lleve 2', '1 a -50%']],
    [{ buyOneGetOne: other }, true, ['Pague 1', 'Lleve 2', '1 a -50%']],
    [{ moreForLess: half }, false, ['Paga 2 lleva 3\n1 a -50%']],
    [{ buyOneGetOne: half }, false, ['Paga 2 lleva 3\n1 a -50%']],
    [{}, true, []],
  ])('%j, in a list: %s', (payXGetYFlagItem, isPLP, expected) => {
    render(<PayXGetYFlag product={{ payXGetYFlagItem }} style={{}} isPLP={isPLP} />);
    for (const text of expected) screen.getByText(text, { normalizer: (given) => given });
    expect(screen.queryAllByText(/\d/)).toHaveLength(expected.length);
  });
});

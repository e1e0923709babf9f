import { act, renderHook } from '@testing-library/react-native';

import { nothing, type Reply } from '@/framework/requests/Reply';

import type { NormalizedProduct } from './types';
import { type LoadedPage, useProductPages } from './useProductPages';

const product = (id: string) => ({ id, price: { itemId: id } }) as NormalizedProduct;
const page = (ids: string, total = 9): LoadedPage => ({ products: [...ids].map(product), total });

const answered = <Answer,>(answer: Answer): Reply<Answer> => ({ came: 'answer', answer });

/** A list whose answers come when the test says so. */
function openList(
  findExpress?: () => Promise<Reply<Set<string>>>,
  findBySku = async (_: string[]): Promise<Reply<NormalizedProduct[]>> => nothing,
) {
  const asked: { from: number; answer: (page?: LoadedPage) => Promise<void> }[] = [];
  const { result, unmount } = renderHook(() =>
    useProductPages({
      size: 3,
      load: ({ from }) =>
        new Promise((resolve) => {
          const reply = (page?: LoadedPage) => (page ? answered(page) : nothing);
          asked.push({ from, answer: (page) => act(async () => resolve(reply(page))) });
        }),
      findExpress,
      findBySku,
    }),
  );
  return {
    asked,
    unmount,
    list: () => result.current,
    ids: () => result.current.products.map(({ id }) => id).join(''),
    reload: () => act(async () => void result.current.reload()),
    loadMore: () => act(async () => void result.current.loadMore()),
    retry: () => act(async () => void result.current.retry()),
  };
}

type List = () => ReturnType<typeof useProductPages>;
const marked = (list: List) => list().products.map(({ isVrumo }) => !!isVrumo);
const offered = (list: List) => list().products.map((one) => list().mayBeExpress([one]));

test('grows part by part and ends with the last one', async () => {
  const { asked, list, ids, reload, loadMore } = openList();
  await reload();
  expect(list()).toMatchObject({ loading: 'first', total: undefined });
  await asked[0]!.answer(page('abc', 5));
  // The end of the list may be reached again before the screen is drawn with the next part.
  const drawn = list();
  await act(async () => {
    drawn.loadMore();
    drawn.loadMore();
  });
  await asked[1]!.answer(page('de', 5));
  await act(async () => void drawn.loadMore());
  await loadMore();
  expect(asked.map(({ from }) => from)).toEqual([0, 3]);
  expect(ids()).toBe('abcde');
  expect(list().hasMore).toBe(false);
});

test('a product that has moved to the next part stands in the list once', async () => {
  const { asked, ids, reload, loadMore } = openList();
  await reload();
  await asked[0]!.answer(page('abc'));
  await loadMore();
  await asked[1]!.answer(page('cde'));
  expect(ids()).toBe('abcde');
});

test('an answer to an older load never lands in the new list', async () => {
  const { asked, ids, reload, loadMore } = openList();
  await reload();
  await asked[0]!.answer(page('abc'));
  await loadMore();
  await reload();
  expect(ids()).toBe('');
  await asked[2]!.answer(page('xyz'));
  await asked[1]!.answer(page('def'));
  expect(ids()).toBe('xyz');
});

test('what failed is loaded again, and no further part until then', async () => {
  const { asked, list, ids, reload, loadMore, retry } = openList();
  await reload();
  await asked[0]!.answer(page('abc'));
  await loadMore();
  await asked[1]!.answer(undefined);
  expect(list()).toMatchObject({ failed: 'more', total: 9 });
  await loadMore();
  await retry();
  expect(asked.map(({ from }) => from)).toEqual([0, 3, 3]);
  await asked[2]!.answer(page('def'));
  expect(ids()).toBe('abcdef');
  expect(list().failed).toBeUndefined();
});

test('shows a part before it knows what the express store sells of it', async () => {
  let tell = (_: Reply<Set<string>>) => {};
  const { asked, list, ids, reload } = openList(() => new Promise((resolve) => (tell = resolve)));
  await reload();
  await asked[0]!.answer(page('abc'));
  expect(ids()).toBe('abc');
  expect(offered(list)).toEqual([true, true, true]);
  await act(async () => tell(answered(new Set('b'))));
  expect(offered(list)).toEqual([false, true, false]);
});

test('marks of the express store stay while a list is loaded again', async () => {
  const answers: ((sold: Reply<Set<string>>) => void)[] = [];
  const { asked, list, reload } = openList(() => new Promise((resolve) => answers.push(resolve)));
  await reload();
  await asked[0]!.answer(page('abc'));
  await act(async () => answers[0]!(answered(new Set('ab'))));
  await reload();
  await asked[1]!.answer(page('abc'));
  expect(marked(list)).toEqual([true, true, false]);
  await act(async () => answers[1]!(answered(new Set('a'))));
  expect(marked(list)).toEqual([true, false, false]);
});

test('what the express store sells at an old address never marks the new list', async () => {
  const answers: ((sold: Reply<Set<string>>) => void)[] = [];
  const { asked, list, reload } = openList(() => new Promise((resolve) => answers.push(resolve)));
  await reload();
  await asked[0]!.answer(page('abc'));
  await reload();
  await asked[1]!.answer(page('abc'));
  await act(async () => answers[1]!(answered(new Set('a'))));
  await act(async () => answers[0]!(answered(new Set('bc'))));
  expect(marked(list)).toEqual([true, false, false]);
});

describe('after a long time', () => {
  const priced = (id: string, value: number) =>
    ({ ...product(id), productId: id, price: { itemId: id, value } }) as NormalizedProduct;
  const prices = (list: List) =>
    list().products.map(({ id, price }) => `${id}${price?.AvailableQuantity ?? price?.value}`);
  const atStart = () => false;
  const yesterday = (ids: string) => ({ products: [...ids].map((id) => priced(id, 1)), total: 9 });

  test('a list that nobody has scrolled on begins with the goods of today', async () => {
    const { asked, list, ids, reload } = openList();
    await reload();
    await asked[0]!.answer(page('abc'));
    const lost = list().renew(atStart);
    await asked[1]!.answer(undefined);
    expect(await lost).toBeUndefined();
    expect(list()).toMatchObject({ loading: undefined, failed: undefined });

    const renewed = list().renew(atStart);
    expect(ids()).toBe('abc');
    await asked[2]!.answer(page('bcd'));
    act((await renewed)!);
    expect(ids()).toBe('bcd');
  });

  test('who has scrolled on keeps their products, at the prices and with the stock of today', async () => {
    const findBySku = jest.fn(async (ids: string[]) =>
      answered(ids.filter((id) => id !== 'b').map((id) => priced(id, 2))),
    );
    const { asked, list, reload, loadMore } = openList(undefined, findBySku);
    await reload();
    await asked[0]!.answer(yesterday('abc'));
    await loadMore();
    await asked[1]!.answer(yesterday('def'));
    const renewed = list().renew(atStart);
    // The customer scrolls on meanwhile.
    await loadMore();
    await asked[2]!.answer(yesterday('ghi'));
    act((await renewed)!);
    expect(prices(list)).toEqual(['a2', 'b0', 'c2', 'd2', 'e2', 'f2', 'g1', 'h1', 'i1']);

    await act(async () => (await list().renew(atStart))!());
    expect(prices(list).at(-1)).toBe('i2');
  });

  test('so does who has moved on within the first part, be it while that is read', async () => {
    const shop = openList(undefined, async (ids) => answered(ids.map((id) => priced(id, 2))));
    await shop.reload();
    await shop.asked[0]!.answer(yesterday('abc'));
    await act(async () => (await shop.list().renew(() => true))!());
    expect(prices(shop.list)).toEqual(['a2', 'b2', 'c2']);

    let isAhead = false;
    const renewed = shop.list().renew(() => isAhead);
    isAhead = true;
    await shop.asked[1]!.answer(yesterday('xyz'));
    await act(async () => (await renewed)!());
    expect(prices(shop.list)).toEqual(['a2', 'b2', 'c2']);
  });

  test('so does who would be left without any', async () => {
    const shop = openList(undefined, async (ids) => answered(ids.map((id) => priced(id, 2))));
    await shop.reload();
    await shop.asked[0]!.answer(yesterday('abc'));
    const renewed = shop.list().renew(atStart);
    await shop.asked[1]!.answer(page('', 0));
    await act(async () => (await renewed)!());
    expect(prices(shop.list)).toEqual(['a2', 'b2', 'c2']);
  });

  test('what is given away stays on cards until midnight, though a search alone tells of it', async () => {
    const free = { name: 'Paga 2 - Lleva 3', payX: '2', getY: '3' };
    const half = { name: 'Paga 2 - Lleva 3 - 50%', payX: '2', getY: '3' };
    const shop = openList(undefined, async (ids) =>
      answered(ids.map((id) => ({ ...priced(id, 2), payXGetYFlagItem: { moreForLess: half } }))),
    );
    const offers = () => shop.list().products.map(({ payXGetYFlagItem }) => payXGetYFlagItem);
    const comeBack = async (date: Date) => {
      jest.useFakeTimers({ now: date });
      await act(async () => (await shop.list().renew(() => true))!());
    };
    jest.useFakeTimers({ now: new Date(2026, 0, 5, 20) });
    await shop.reload();
    const found = [{ ...priced('a', 1), payXGetYFlagItem: { buyOneGetOne: free } }];
    await shop.asked[0]!.answer({ products: found, total: 1 });

    await comeBack(new Date(2026, 0, 5, 23));
    expect(offers()).toEqual([{ buyOneGetOne: free, moreForLess: half }]);
    for (const hour of [1, 2]) {
      await comeBack(new Date(2026, 0, 6, hour));
      expect(offers()).toEqual([{ moreForLess: half }]);
    }
    jest.useRealTimers();
  });

  test.each([
    ['sorted otherwise', 'reload'],
    ['scrolled on', 'loadMore'],
  ] as const)('news of a list that was %s meanwhile are dropped', async (_, act) => {
    const shop = openList(undefined, async (ids) => answered(ids.map((id) => priced(id, 2))));
    await shop.reload();
    await shop.asked[0]!.answer(yesterday('abc'));
    const renewed = shop.list().renew(atStart);
    await shop[act]();
    await shop.asked[1]!.answer(yesterday('xyz'));
    expect(await renewed).toBeUndefined();
  });
});

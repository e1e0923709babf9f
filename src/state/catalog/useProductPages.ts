import { useCallback, useEffect, useRef, useState } from 'react';

import { nothing, type Reply } from '@/framework/requests/Reply';
import { inParts } from '@/framework/utilities/inParts';
import { localDay } from '@/framework/utilities/localDay';

import { asSoldNow } from './asSoldNow';
import { batch, mostFound } from './lookUpSkus';
import type { NormalizedProduct } from './types';

export interface PageRequest {
  /** Positions in the whole list, both included. */
  from: number;
  to: number;
  /** Whether the answer still counts: a newer load takes the place of an older one. */
  isCurrent: () => boolean;
  /** Shows what has been found so far, unless the list shows products already. */
  show: (products: NormalizedProduct[]) => void;
}

export interface LoadedPage {
  products: NormalizedProduct[];
  /** How many products the whole list has. */
  total: number;
}

interface Options {
  size: number;
  /** Gets a part of the list. */
  load(request: PageRequest): Promise<Reply<LoadedPage>>;
  /** Which SKUs of a part the express store sells, if that is asked. The list shows the part before it knows. */
  findExpress?(products: NormalizedProduct[]): Promise<Reply<Set<string>>> | undefined;
  /** Finds the products that these are SKUs of, as far as they are still sold. */
  findBySku(skuIds: string[]): Promise<Reply<NormalizedProduct[]>>;
}

/** A load from the start of the list, or of its next part. */
type Kind = 'first' | 'more';

interface Pages {
  products: NormalizedProduct[];
  /** Unknown until the first answer. */
  total?: number;
  /** Where the next part begins. */
  next: number;
  loading?: Kind;
  failed?: Kind;
  /** The products of which the express store has yet to say whether it sells them. */
  unsure: ReadonlySet<NormalizedProduct>;
  /** The day from which the oldest of the products' offers are. */
  day?: string;
}

const noPages: Pages = { products: [], next: 0, unsure: new Set() };

/**
 * A list of the catalogue that grows part by part. Each product stands in it once, also when the list
 * moves between two requests, and whatever answers an older load is dropped.
 */
export function useProductPages({ size, load, findExpress, findBySku }: Options) {
  const [pages, setPages] = useState(noPages);
  /** The newest state: the screen may not have been drawn with it yet. */
  const newest = useRef({ load: 0, isLoading: false, next: 0 });
  /** The number of the load that the list has begun with. */
  const begunBy = useRef(0);

  useEffect(() => {
    const { current } = newest;
    // Drops answers that come after the screen has gone.
    return () => void current.load++;
  }, []);

  async function run(
    kind: Kind,
    from: number,
    count = size,
  ): Promise<LoadedPage | 'failed' | 'dropped'> {
    const number = ++newest.current.load;
    const isCurrent = () => newest.current.load === number;
    newest.current.isLoading = true;
    if (kind === 'first') begunBy.current = number;
    setPages((now) => ({ ...now, loading: kind, failed: undefined }));

    const reply = await loadPart(from, isCurrent, count);
    if (!isCurrent()) return 'dropped';
    newest.current.isLoading = false;
    if (reply.came !== 'answer') {
      setPages((now) => ({ ...now, loading: undefined, failed: kind }));
      return 'failed';
    }
    return show(kind, from, reply.answer, count);
  }

  const showEarly = (products: NormalizedProduct[]) =>
    setPages((now) => (now.products.length > 0 ? now : { ...now, products }));

  const loadPart = (from: number, isCurrent: () => boolean, count = size) =>
    load({
      from,
      to: from + count - 1,
      isCurrent,
      show: (products) => isCurrent() && showEarly(products),
    }).catch((error) => {
      console.warn('A part of a product list failed', error);
      return nothing;
    });

  function show(kind: Kind, from: number, page: LoadedPage, count = size): LoadedPage {
    const { total, products: found } = page;
    const marked = pages.products.filter(({ isVrumo }) => isVrumo);
    const sold = findExpress?.(found);
    const products = sold ? keepMarks(found, marked) : found;
    const unsure = new Set(sold && products);
    newest.current.next = from + count;
    setPages((now) => ({
      products: eachOnce(kind === 'first' ? products : [...now.products, ...products]),
      total,
      next: from + count,
      unsure,
      day: kind === 'first' ? localDay(new Date()) : now.day,
    }));
    // An answer that can't be read counts as none.
    sold
      ?.catch(() => nothing)
      .then((reply) =>
        setPages((now) => ({
          ...now,
          products:
            reply.came === 'answer' ? mark(now.products, products, reply.answer) : now.products,
          unsure: now.unsure === unsure ? noPages.unsure : now.unsure,
        })),
      );
    return { products, total };
  }

  /** Looks up all products again, one request after the other: whoever has scrolled far has many. */
  async function lookUpAgain(): Promise<(() => void) | undefined> {
    const begun = begunBy.current;
    const ids = products.map(({ id }) => id);
    const found: NormalizedProduct[] = [];
    for (const part of inParts(ids, batch)) {
      const reply = await findBySku(part);
      if (reply.came !== 'answer' || begunBy.current !== begun) return undefined;
      found.push(...reply.answer);
    }
    const today = localDay(new Date());
    return () =>
      setPages((now) => ({
        ...now,
        products: now.products.map((product) =>
          ids.includes(product.id) ? asSoldNow(product, found, now.day === today) : product,
        ),
        day: today,
      }));
  }

  const { products, total, next, loading, failed, unsure } = pages;
  const hasMore = total !== undefined && next < total;
  /** Whether the express store sells one of these, or may still say so. */
  const mayBeExpress = useCallback(
    (some: NormalizedProduct[]) => some.some((one) => !!one.isVrumo || unsure.has(one)),
    [unsure],
  );

  return {
    products,
    total,
    hasMore,
    loading,
    failed,
    mayBeExpress,
    /**
     * Starts the list over. With `keep` what is there stays until the answer comes. With `isAsLong` that brings as much, as
     * far as one answer can: who has gone on in the list keeps their place.
     */
    reload({ keep = false, isAsLong = false } = {}) {
      if (!keep) setPages(noPages);
      const count = isAsLong ? Math.min(products.length, mostFound) : 0;
      return run('first', 0, Math.max(size, count));
    },
    /** Gets the next part, unless there is none, the last one failed, or something is on its way. */
    loadMore() {
      const isAwaited = newest.current.isLoading || newest.current.next !== next;
      return hasMore && !failed && !isAwaited ? run('more', next) : undefined;
    },
    /** Loads again what failed. */
    retry: () => run(failed ?? 'first', failed === 'more' ? next : 0),
    /**
     * Reads the list again, and gives a function that shows what came. A customer who `isAhead` of the list's beginning
     * by then keeps their products, at their present prices and stock. So does one who would be left without any. Gives
     * nothing after a failure, or when the customer has gone on in the list meanwhile.
     */
    async renew(isAhead: () => boolean): Promise<(() => void) | undefined> {
      const { load: number, isLoading } = newest.current;
      if (isLoading) return undefined;
      if (isAhead() || next > size) return lookUpAgain();
      const isCurrent = () => newest.current.load === number;
      const reply = await loadPart(0, () => isCurrent() && !isAhead());
      if (reply.came !== 'answer' || !isCurrent()) return undefined;
      // What has ended meanwhile, such as a collection, isn't emptied under a finger: the next load says so.
      if (isAhead() || reply.answer.products.length === 0) return lookUpAgain();
      return () => void show('first', 0, reply.answer);
    },
    /** Empties the list until the next load. Where the last one `hasFailed`, the customer may try again. */
    clear({ hasFailed = false } = {}) {
      newest.current = { load: newest.current.load + 1, isLoading: false, next: 0 };
      setPages({ ...noPages, failed: hasFailed ? 'first' : undefined });
    },
  };
}

/** Each product where it first stands. */
function eachOnce(products: NormalizedProduct[]): NormalizedProduct[] {
  const known = new Set<string>();
  return products.filter(({ id }) => !known.has(id) && known.add(id));
}

/** Until the express store answers again, products keep their marks: else these would vanish for a moment. */
function keepMarks(products: NormalizedProduct[], marked: NormalizedProduct[]) {
  const skus = new Set(marked.map(({ price }) => price?.itemId));
  return products.map((product) =>
    product.price && skus.has(product.price.itemId) ? { ...product, isVrumo: true } : product,
  );
}

/**
 * Marks which products of a `page` the express store sells. Those that were loaded again meanwhile stay as they are.
 */
function mark(list: NormalizedProduct[], page: NormalizedProduct[], sold: Set<string>) {
  const asked = new Set(page);
  return list.map((product) => {
    const isVrumo = sold.has(product.price?.itemId ?? '');
    return !asked.has(product) || !!product.isVrumo === isVrumo ? product : { ...product, isVrumo };
  });
}

import type { Step } from './shopping';

/**
 * Every sequence that ever went wrong, as short as the test could make it. When it finds another one, it
 * prints it as "Counterexample": add that here, under what had happened.
 */
export const failedBefore: [what: string, steps: Step[]][] = [
  [
    'a product that the platform has is not added a second time',
    [
      ['add', 'milk', 1],
      ['wait', 9000],
      ['add', 'milk', 1],
      ['slow', 300, 0],
      ['wait', 2000],
    ],
  ],
  [
    'a read that fails while the connection returns is repeated',
    [
      ['add', 'rice', 1],
      ['fault', 'error', 'addToCart', 3],
      ['wait', 2700],
      ['slow', 300, 2500],
      ['wait', 9000],
    ],
  ],
  [
    'emptying the cart also removes what a failed removal had left there',
    [
      ['fault', 'error', 'updateItems', 2],
      ['add', 'rice', 1],
      ['wait', 2000],
      ['clear'],
      ['slow', 2500, 0],
      ['wait', 3000],
      ['wait', 9000],
      ['fault', 'error', 'GET /api/checkout', 1],
      ['wait', 2000],
      ['fault', 'error', 'addToCart', 1],
      ['clear'],
      ['wait', 100],
      ['wait', 100],
    ],
  ],
];

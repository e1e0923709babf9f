import type { Step } from './shopping';

/**
 * Every trip that ever went wrong, as short as the test could make it. When it finds another one, it prints
 * the steps: add them here, under what should have happened.
 */
export const failedBefore: [what: string, steps: Step[]][] = [
  [
    'a product that the platform has is not added a second time',
    [
      ['slow', 0, 0],
      ['add', 'beans', 1],
      ['wait', 9000],
      ['add', 'beans', 1],
      ['slow', 300, 0],
      ['wait', 2000],
    ],
  ],
  [
    'a read that fails while the connection returns is repeated',
    [
      ['slow', 0, 0],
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
      ['slow', 0, 0],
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
  [
    'a cart that is emptied again after a failure stays empty when the app is closed',
    [
      ['slow', 0, 0],
      ['add', 'rice', 1],
      ['wait', 9000],
      ['fault', 'error', 'graphql', 1],
      ['fault', 'error', 'GET /api/checkout', 3],
      ['clear'],
      ['wait', 9000],
      ['clear'],
      ['restart'],
    ],
  ],
  [
    'an appliance that is taken out leaves the other one its warranty, which is of the same SKU',
    [
      ['insure', 'fridge', 2],
      ['insure', 'stove', 1],
      ['wait', 9000],
      ['remove', 'fridge'],
    ],
  ],
  [
    'a warranty that never reached the store takes no units from one that did',
    [
      ['slow', 0, 0],
      ['fault', 'timeout', 'GET /api/checkout', 5],
      ['insure', 'stove', 2],
      ['wait', 9000],
      ['insure', 'fridge', 4],
    ],
  ],
  [
    'a product of which there are too few takes no warranty from another',
    [
      ['insure', 'fridge', 4],
      ['insure', 'stove', 5],
      ['fewer', 'stove warranty', 3],
      ['add', 'fridge', 5],
      ['stock', 'fridge', 2],
    ],
  ],
  [
    'when a change of both fails, each appliance keeps the warranties that it had',
    [
      ['insure', 'stove', 4],
      ['insure', 'fridge', 1],
      ['wait', 9000],
      ['remove', 'stove'],
      ['fault', 'drop', 'graphql', 3],
      ['insure', 'fridge', 4],
      ['fault', 'timeout', 'GET /api/checkout', 3],
      ['wait', 9000],
      ['wait', 9000],
    ],
  ],
  [
    'a cart that could not be opened at once is opened later',
    [
      ['set', 'eggs', 3],
      ['wait', 9000],
      ['clear'],
      ['lose cart'],
      ['wait', 9000],
      ['insure', 'fridge', 2],
    ],
  ],
  [
    'warranties that come back when emptying the cart fails are no more than the products bought since',
    [
      ['insure', 'stove', 2],
      ['wait', 9000],
      ['clear'],
      ['wait', 2000],
      ['fault', 'drop', 'graphql', 3],
      ['wait', 3000],
      ['wait', 3000],
      ['add', 'stove', 1],
    ],
  ],
  [
    'what waits for a cart at the start gets one of the store where it was chosen',
    [
      ['switch store'],
      ['insure', 'stove', 1],
      ['restart'],
      ['remove', 'stove'],
      ['come back'],
      ['add', 'beans', 4],
      ['fault', 'lose-answer', 'graphql', 3],
      ['wait', 9000],
      ['lose cart'],
      ['wait', 9000],
      ['restart'],
    ],
  ],
  [
    'what waits for another cart stays in its store when the app is closed in the middle of a switch',
    [
      ['add', 'fridge', 1],
      ['wait', 9000],
      ['switch store', 2],
      ['lose cart'],
      ['switch store', 14],
    ],
  ],
  [
    'warranties whose appliance the store lacks, and that can’t be taken out, are told of',
    [
      ['switch store'],
      ['insure', 'fridge', 3],
      ['wait', 8000],
      ['fault', 'error', 'graphql', 3],
      ['wait', 2000],
      ['clear'],
      ['wait', 9000],
    ],
  ],
  [
    'an appliance that could not be bought takes its warranty along, however many units that had last',
    [
      ['fault', 'drop', 'graphql', 3],
      ['insure', 'fridge', 4],
      ['wait', 3000],
      ['fewer', 'fridge warranty', 3],
      ['wait', 9000],
      ['set', 'fridge', 5],
    ],
  ],
  [
    'a cart whose store the app could not write down any more is read at the next start',
    [
      ['fault', 'timeout', 'removeAll', 3],
      ['switch store', 20],
      ['clear'],
      ['wait', 3000],
      ['insure', 'fridge', 4],
      ['fault', 'timeout', 'GET /api/checkout', 3],
      ['wait', 9000],
      ['fault', 'drop', 'GET /api/checkout', 3],
      ['switch store', 13],
    ],
  ],
  [
    'when there is too little to be paid, the store hears of the warranties that go with it',
    [['stock', 'stove', 2], ['insure', 'stove', 3], ['pay']],
  ],
  [
    'a cart that the store has lost is paid by nobody, though the read that would have told of it got lost',
    [
      ['add', 'rice', 2],
      ['wait', 9000],
      ['lose cart'],
      ['fault', 'drop', 'GET /api/checkout', 1],
      ['pay'],
      ['come back'],
    ],
  ],
];

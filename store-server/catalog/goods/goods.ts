import { books } from './books';
import { drinks } from './drinks';
import { examples } from './examples';
import { fresh } from './fresh';
import { homeAndLeisure } from './homeAndLeisure';
import { household } from './household';
import { pantry } from './pantry';
import { pharmacy } from './pharmacy';
import { readGoods } from './readGoods';
import { technology } from './technology';

/** All that the chain sells, in the order of its shelves. */
export const { departments, goods } = readGoods(
  [pantry, fresh, drinks, household, pharmacy, technology, homeAndLeisure, books, examples].join(
    '\n',
  ),
);

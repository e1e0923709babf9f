/*
 * Compares the variables built from a search input with those expected, row by row.
 */
import { getSearchVariables } from './getSearchVariables';

/**
 * The space at the end matters: the conditions are joined by 'AND ', which brings none before it.
 */
const text = 'product_type:pan OR title:pan OR tag:pan ';

test.each([
  [{}, { query: '' }],
  [{ search: 'pan' }, { query: text }],
  [{ search: 'pan', brandId: 'la-abuela' }, { query: `${text}AND vendor:la-abuela` }],
  [
    { brandId: 'la-abuela', locale: 'es-CO' },
    { query: 'vendor:la-abuela', locale: 'es-CO' },
  ],
  [{ sort: 'price-desc' }, { query: '', sortKey: 'PRICE', reverse: true }],
  [{ sort: 'latest-desc' }, { query: '', sortKey: 'CREATED_AT', reverse: true }],
  [
    { sort: 'latest-desc', categoryId: 'c1' },
    { query: '', categoryId: 'c1', sortKey: 'CREATED', reverse: true },
  ],
  [{ sort: 'cheapest' }, { query: '' }],
])('the variables of %j', (input, variables) => {
  // toEqual passes over undefined properties, so rows without a collection need not list
  // categoryId.
  expect(getSearchVariables(input)).toEqual(variables);
});

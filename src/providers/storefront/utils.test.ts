import { parse, validate } from 'graphql';

import { schema } from './testing/schema';
import * as utils from './utils';

const documents = Object.entries(utils).filter(([, value]) => typeof value === 'string');

test.each(documents as [string, string][])('the service understands %s', (_, document) => {
  expect(validate(schema, parse(document))).toEqual([]);
});

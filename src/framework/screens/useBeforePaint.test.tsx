import { render } from '@testing-library/react-native';
import { Suspense } from 'react';

import { useBeforePaint } from './useBeforePaint';

/** A phone suspends a screen that lies deep below others. */
const forever = new Promise<never>(() => {});
const Suspended = () => {
  throw forever;
};

test('what is done before the paint is done once for each thing, however often other screens cover it', () => {
  const done: string[] = [];
  const Part = ({ sku }: { sku: string }) => {
    useBeforePaint(() => done.push('loaded'));
    useBeforePaint(() => done.push(sku), sku);
    return null;
  };
  const app = (sku: string, isCovered = false) => (
    <Suspense>
      {isCovered && <Suspended />}
      <Part sku={sku} />
    </Suspense>
  );
  const { rerender } = render(app('1'));
  for (const isCovered of [true, false]) rerender(app('1', isCovered));
  expect(done).toEqual(['loaded', '1']);
  for (const isCovered of [true, false]) rerender(app('2', isCovered));
  expect(done).toEqual(['loaded', '1', '2']);
});

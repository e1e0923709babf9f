import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { CommerceProvider } from './CommerceProvider';
import type { DataHandler } from './types';
import { CommerceError, FetcherError, useSWRHook, ValidationError } from './useSWRHook';

const fetch = jest.fn(async () => 'answer');

const wrapper = ({ children }: PropsWithChildren) => (
  <CommerceProvider
    provider={{ locale: 'es-CO', fetcher: fetch, hooks: {} as never }}
    config={{ locale: 'es-CO', config: {} }}
  >
    {children}
  </CommerceProvider>
);

const handlerOf = (rest: Omit<DataHandler<any>, 'useHook'>): DataHandler<any> => ({
  useHook: ({ useData }) =>
    useData({
      input: [
        ['term', 'pan'],
        ['from', 0],
      ],
    }),
  ...rest,
});

it('fetches with the handler’s options and the named input', async () => {
  const fetcher = jest.fn(async () => ['bread']);
  const options = { url: '/search', query: 'search', method: 'POST' };
  const hook = handlerOf({ fetchOptions: { ...options, other: 1 }, fetcher });
  const { result } = renderHook(() => useSWRHook(hook), { wrapper });
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.data).toEqual(['bread']));
  expect(fetcher).toHaveBeenCalledWith({ options, input: { term: 'pan', from: 0 }, fetch });
});

it('never fetches without options', () => {
  const fetcher = jest.fn();
  const { result } = renderHook(() => useSWRHook(handlerOf({ fetcher })), { wrapper });
  expect(result.current.isLoading).toBe(false);
  expect(fetcher).not.toHaveBeenCalled();
});

it.each([
  ['logs what went wrong unforeseen', new TypeError('broken'), 1],
  ['leaves the service’s refusals to the reader', new CommerceError({ message: 'refused' }), 0],
])('%s', async (_, error, lines) => {
  const log = jest.spyOn(console, 'error').mockReset().mockImplementation();
  const fetcher = () => Promise.reject(error);
  const hook = handlerOf({ fetchOptions: { url: error.message }, fetcher });
  const { result } = renderHook(() => useSWRHook(hook), { wrapper });
  await waitFor(() => expect(result.current.error).toBe(error));
  expect(log).toHaveBeenCalledTimes(lines);
});

it('takes an error’s message and code from what it is made of', () => {
  const errors = [{ message: 'first', code: 'a' }, { message: 'second' }];
  expect(new CommerceError({ errors })).toMatchObject({ message: 'first', code: 'a', errors });
  expect(new CommerceError({ message: 'own' })).not.toHaveProperty('code');
  expect(new ValidationError({ message: 'own', code: 'a' })).toMatchObject({
    code: 'validation_error',
    errors: [{ message: 'own', code: 'a' }],
  });
  expect(new FetcherError({ errors, status: 401 })).toMatchObject({
    message: 'first',
    status: 401,
  });
});

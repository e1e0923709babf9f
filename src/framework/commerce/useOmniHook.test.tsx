import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import type { HookTemplate } from '@/framework/documents';
import { handler } from '@/framework/hooks/handler';
import { UIProvider, useModalOperations } from '@/framework/screens/UIProvider';

import { CommerceProvider } from './CommerceProvider';
import { localConfig, PluginProvider } from './PluginProvider';
import type { InnerCommerceConfig, ProviderRecord } from './types';
import { useCommerce } from './useCommerce';
import { useCommons } from './useCommons';
import { useHookCompiler, useOmniHook } from './useOmniHook';

jest.mock('@/framework/machines/useStateMachines', () => {
  const machines = { send: () => true };
  return { useStateMachines: () => machines };
});
jest.mock('@/framework/styles/StyleguideProvider', () => {
  const styleguide = { sharedComponents: { utils: { Commons: { Same: (value: any) => value } } } };
  return { useStyleguide: () => styleguide };
});
jest.mock('@/framework/navigation/useLinkTo', () => {
  const linkTo = () => undefined;
  return { useLinkTo: () => linkTo };
});

const config: { locale: string; config: InnerCommerceConfig } = {
  locale: 'es-CO',
  config: {
    variables: { domain: 'https://account.test' },
    graphql: { defaultQueries: { search: 'query search' } },
  },
};

const provider = (fetcher: ProviderRecord['fetcher']): ProviderRecord => ({
  locale: 'es-CO',
  fetcher,
  hooks: { useOmniHook: handler },
});

const template: HookTemplate = {
  name: 'useSearch',
  fetchOptions: { url: '{domain}/graphql', query: 'search' },
  exec: [{ name: 'useSearch' }, { name: 'Commons', function: 'Same', params: ['{term}'] }],
};

it('runs a template through the provider, with callables that outlive redraws', async () => {
  const fetcher = jest.fn(async () => ({ products: [] }));
  const first = provider(fetcher);
  const { result, rerender } = renderHook(
    () => ({ compile: useHookCompiler(), useSearch: useOmniHook(template) }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <CommerceProvider provider={{ ...first }} config={{ ...config }}>
          {children}
        </CommerceProvider>
      ),
    },
  );
  const before = result.current;
  rerender({});
  expect(result.current).toEqual(before);
  expect(result.current.compile(template)).toBe(before.compile(template));

  await expect(before.useSearch({ term: 'pan' })).resolves.toEqual({
    useSearch: { products: [] },
    Commons: 'pan',
  });
  expect(fetcher).toHaveBeenCalledWith(
    expect.objectContaining({
      url: 'https://account.test/graphql',
      query: 'query search',
      variables: { term: 'pan' },
    }),
  );
});

it('gives null for a call without a template', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { result } = renderHook(() => useOmniHook(), { wrapper: PluginProvider });
  await expect(result.current()).resolves.toBeNull();
});

it('keeps its first provider, and needs a configuration', () => {
  const first = provider(jest.fn());
  let current = first;
  const { result, rerender } = renderHook(() => useCommerce(), {
    wrapper: ({ children }: PropsWithChildren) => (
      <CommerceProvider provider={current} config={config}>
        {children}
      </CommerceProvider>
    ),
  });
  const before = result.current;
  current = provider(jest.fn());
  rerender({});
  expect(result.current).toBe(before);
  expect(result.current.providerRef!.current).toBe(first);

  jest.spyOn(console, 'error').mockImplementation();
  const withoutConfig = () => <CommerceProvider provider={first} config={undefined as never} />;
  expect(() => renderHook(() => null, { wrapper: withoutConfig })).toThrow(
    'CommerceProvider requires a valid config object',
  );
});

it('lays the given configuration over the defaults', () => {
  const read = (props: Partial<typeof localConfig>) =>
    renderHook(() => useCommerce(), {
      wrapper: ({ children }: PropsWithChildren) => (
        <PluginProvider {...props}>{children}</PluginProvider>
      ),
    }).result.current;
  expect(read({})).toMatchObject(localConfig);
  expect(read(config)).toMatchObject(config);
});

describe('the commons', () => {
  it('stay the same while modals open and routes change, and know the latest route', () => {
    let params = { sku: '1' };
    let draws = 0;
    const { result, rerender } = renderHook(
      () => {
        draws += 1;
        return { commons: useCommons(), modal: useModalOperations() };
      },
      {
        wrapper: ({ children }: PropsWithChildren) => (
          <NavigationRouteContext value={{ key: 'p', name: 'product', params }}>
            <UIProvider>{children}</UIProvider>
          </NavigationRouteContext>
        ),
      },
    );
    const { commons } = result.current;
    act(() => commons.UI.openModal!({ content: null }));
    expect(draws).toBe(1);
    expect(commons.Navigation.route()).toMatchObject({ name: 'product', params: { sku: '1' } });

    params = { sku: '2' };
    rerender({});
    expect(result.current.commons).toBe(commons);
    expect(commons.Navigation.route()).toMatchObject({ params: { sku: '2' } });
  });

  it('have no route and no modal outside a screen', () => {
    const { UI, Navigation } = renderHook(() => useCommons()).result.current;
    expect(UI.openModal).toBeUndefined();
    expect(Navigation.route()).toBeUndefined();
  });
});

import { act, renderHook } from '@testing-library/react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { useProductFlags } from './useProductFlags';

test('flags come and go at their time while a screen is open, which is drawn for nothing else', () => {
  jest.useFakeTimers({ now: Date.parse('2024-05-01T23:58:30Z') });
  const flag = { id: '1', type: 'product', position: 'top-left', status: true };
  const customFlags = [
    { ...flag, imgUrl: 'today', dateStart: '2024-05-01', dateEnd: '2024-05-02' },
    { ...flag, imgUrl: 'tomorrow', dateStart: '2024-05-02', dateEnd: '2024-05-03' },
  ];
  const publish = () =>
    act(() => void useCmsConfigStore.setState({ context: { customFlags } as never }));
  publish();
  const drawn: string[] = [];
  const { unmount } = renderHook(() => {
    const flags = useProductFlags()['top-left'];
    drawn.push(flags.map(({ imgUrl }) => imgUrl).join());
  });
  publish();
  act(() => jest.advanceTimersByTime(60_000));
  expect(drawn).toEqual(['today']);
  act(() => jest.advanceTimersByTime(60_000));
  expect(drawn).toEqual(['today', 'tomorrow']);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

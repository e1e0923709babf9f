import { onUncaughtFailure } from '.';

test('failures reach whoever listens, and then whoever did before, in whichever order they leave', () => {
  const heard: string[] = [];
  const first = jest.fn();
  let current = first;
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => current,
      setGlobalHandler: (handler: typeof first) => (current = handler),
    },
  });
  const fail = (name: string) => {
    heard.length = 0;
    current(name, true);
    expect(first).toHaveBeenLastCalledWith(name, true);
    return heard;
  };

  const leaveHome = onUncaughtFailure((failure) => heard.push(`home ${failure}`));
  const leaveCheckout = onUncaughtFailure((failure) => heard.push(`checkout ${failure}`));
  expect(fail('a')).toEqual(['checkout a', 'home a']);
  leaveHome();
  expect(fail('b')).toEqual(['checkout b']);
  leaveCheckout();
  expect(fail('c')).toEqual([]);
});

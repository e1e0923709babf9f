import { askForCode } from './askForCode';

test('nobody looks at a spinner for long when the request for a code hangs', async () => {
  jest.useFakeTimers();
  const asking = askForCode({ hook: 'useCode' }, 'ana@example.co', {
    useCode: () => new Promise(() => {}),
  });
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await asking).toBe('Ocurrió un error. Por favor, intenta de nuevo.');
  jest.useRealTimers();
});

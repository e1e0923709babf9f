import { tellStoreServer } from '.';
import { httpRequest } from '../http';
import { settings } from '../settings';

jest.mock('../http', () => ({ httpRequest: jest.fn(async () => Promise.reject(new Error())) }));
jest.mock('../settings', () => ({ settings: {} }));

jest.useFakeTimers();
const send = jest.mocked(httpRequest);

test('the local store server hears what happened, a real store nothing', () => {
  settings.NORVANTA_DOMAIN = 'https://shop.example';
  tellStoreServer('crash', { message: 'bad' });
  jest.runAllTimers();
  expect(send).not.toHaveBeenCalled();

  settings.NORVANTA_DOMAIN = 'http://localhost:4000';
  tellStoreServer('crash', { message: 'bad' });
  tellStoreServer('analytics', { event: 'view' });
  jest.runAllTimers();
  expect(send).toHaveBeenCalledTimes(1);
  const [url, init] = send.mock.calls[0]!;
  expect(url).toBe('http://localhost:4000/_store/events');
  expect(JSON.parse(init!.body!)).toEqual([
    { service: 'crash', message: 'bad' },
    { service: 'analytics', event: 'view' },
  ]);
});

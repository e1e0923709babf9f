import { BackHandler } from 'react-native';

import { ignoreBackPress } from '.';

test('a press back that is ignored reaches nobody else', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const stop = ignoreBackPress();
  const [event, press] = listen.mock.calls[0]!;
  expect([event, press({ type: 'hardwareBackPress', timeStamp: 0 })]).toEqual([
    'hardwareBackPress',
    true,
  ]);
  stop();
  expect(remove).toHaveBeenCalledTimes(1);
});

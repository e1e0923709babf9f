import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { Picture } from '.';

test.each([
  ['com.bumptech.glide.load.HttpException(Not Found, status code: 404)', true],
  ['Download marked as failed because of invalid response status code 404', true],
  ['java.net.SocketException(Software caused connection abort)', false],
  ['Se ha agotado el tiempo de espera.', false],
])('after "%s" a picture was refused: %s', (error, isRefused) => {
  const onError = jest.fn();
  const common = { contentFit: 'contain', accessibilityLabel: '', accessible: false } as const;
  render(<Picture {...common} source="a.png" onLoad={() => {}} onError={onError} />);
  fireEvent(screen.UNSAFE_getByType(Image), 'error', { error });
  expect(onError).toHaveBeenCalledWith(isRefused);
});

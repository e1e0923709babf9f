import { render, screen } from '@testing-library/react-native';

import { BarcodeCamera } from '.';

jest.mock('expo-camera', () => ({ CameraView: 'CameraView' }));

test('a phone’s camera is there while it is active, and tells each code that it sees', () => {
  const onCodes = jest.fn();
  const camera = (isActive: boolean) => (
    <BarcodeCamera isActive={isActive} zoom={1.5} onCodes={onCodes} onError={jest.fn()} />
  );
  render(camera(true));
  const { onBarcodeScanned } = screen.UNSAFE_getByType('CameraView' as never).props as any;
  onBarcodeScanned({ type: 'ean13', data: '7701927857328' });
  expect(onCodes).toHaveBeenCalledWith([{ value: '7701927857328' }]);

  screen.rerender(camera(false));
  expect(screen.UNSAFE_queryByType('CameraView' as never)).toBeNull();
});

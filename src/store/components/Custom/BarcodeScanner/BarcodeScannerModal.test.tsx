import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showAlert } from '@/device/alert';
import {
  type BarcodeCamera,
  hasBackCamera,
  requestCamera,
  type ScannedCode,
} from '@/device/camera';

import { BarcodeScannerModal } from './BarcodeScannerModal';

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/device/camera', () => ({
  BarcodeCamera: 'BarcodeCamera',
  hasBackCamera: jest.fn(),
  requestCamera: jest.fn(),
}));

let mockSystem = 'android';
jest.mock('@/device/platform', () => ({
  get systemName() {
    return mockSystem;
  },
}));

const onClose = jest.fn();
const onCodeScanned = jest.fn();
const modal = (visible: boolean) => (
  <BarcodeScannerModal visible={visible} onClose={onClose} onCodeScanned={onCodeScanned} />
);

async function wait(milliseconds: number) {
  // The camera's answers come first, and what follows them is drawn.
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
}
const camera = () => screen.UNSAFE_getByType<typeof BarcodeCamera>('BarcodeCamera' as never).props;
const see = (...codes: ScannedCode[]) => act(() => camera().onCodes(codes));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockSystem = 'android';
  jest.mocked(hasBackCamera).mockResolvedValue(true);
  jest.mocked(requestCamera).mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['android', 700],
  ['ios', 500],
])('on %s the camera starts %i ms after the permission', async (system, warmUp) => {
  mockSystem = system;
  render(modal(true));
  screen.getByText('Solicitando permisos de cámara...');
  await wait(warmUp - 1);
  expect(camera().isActive).toBe(false);
  await wait(1);
  expect(camera().isActive).toBe(true);
});

test('of all that the camera sees, the first code is delivered, once', async () => {
  render(modal(true));
  await wait(700);
  see();
  see({ value: '' }, { value: '7701927857328' });
  expect(camera().isActive).toBe(true);

  const { onCodes } = camera();
  act(() => {
    onCodes([{ value: '7705014318839' }, { value: '7701927857328' }]);
    onCodes([{ value: '7701927857328' }]);
  });
  expect(camera().isActive).toBe(false);
  screen.getByText('¡Código leído con éxito!');
  await wait(799);
  expect(onCodeScanned).not.toHaveBeenCalled();
  await wait(5000);
  expect(onCodeScanned.mock.calls).toEqual([['7705014318839']]);
});

test('each showing reads anew, and a code read just before closing still counts', async () => {
  render(modal(true));
  await wait(700);
  see({ value: '7705014318839' });
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.rerender(modal(false));
  await wait(800);
  expect(onCodeScanned).toHaveBeenCalledWith('7705014318839');

  screen.rerender(modal(true));
  await wait(700);
  expect(requestCamera).toHaveBeenCalledTimes(2);
  see({ value: '7701927857328' });
  await wait(800);
  expect(onCodeScanned).toHaveBeenLastCalledWith('7701927857328');
});

test('a refusal is explained, and reading it closes the scanner', async () => {
  jest.mocked(requestCamera).mockResolvedValue(false);
  render(modal(true));
  await wait(0);
  const [title, , close] = jest.mocked(showAlert).mock.lastCall!;
  expect(title).toBe('Permiso denegado');
  screen.getByText('Solicitando permisos de cámara...');
  expect(onClose).not.toHaveBeenCalled();
  close!();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('an answer that comes after the scanner was closed is nobody’s', async () => {
  let refuse = (_isGranted: false) => {};
  jest.mocked(requestCamera).mockReturnValue(new Promise((resolve) => (refuse = resolve)));
  render(modal(true));
  await wait(0);
  screen.rerender(modal(false));
  refuse(false);
  await wait(1000);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each(['question', 'camera'])(
  'when the %s fails, the scanner says so, and a second try can succeed',
  async (culprit) => {
    const log = [jest.spyOn(console, 'warn'), jest.spyOn(console, 'error')];
    log.forEach((each) => each.mockImplementation());
    const error = new Error('busy');
    if (culprit === 'question') jest.mocked(requestCamera).mockRejectedValueOnce(error);
    render(modal(true));
    await wait(700);
    if (culprit === 'camera') act(() => camera().onError(error));

    screen.getByText('No pudimos abrir la cámara');
    fireEvent.press(screen.getByText('Volver a intentar'));
    await wait(700);
    expect(camera().isActive).toBe(true);
    log.forEach((each) => each.mockRestore());
  },
);

test('without a camera the scanner says so, and leads back to the search', async () => {
  jest.mocked(hasBackCamera).mockResolvedValue(false);
  render(modal(true));
  await wait(0);
  screen.getByText('No encontramos una cámara');
  expect(requestCamera).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Buscar por nombre'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the iPhone simulator says that it has no camera, and asks for none', async () => {
  mockSystem = 'ios';
  jest.mocked(hasBackCamera).mockResolvedValue(false);
  render(modal(true));
  await wait(500);
  screen.getByText(/La cámara no está disponible en el Simulador de iOS\./);
  expect(requestCamera).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});

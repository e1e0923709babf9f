import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { Layout } from './Layout';
import { useUI } from './UIProvider';

jest.mock('../telemetry/reportError', () => ({ reportError: jest.fn() }));

function Openers() {
  const { openModal } = useUI();
  const open = (content: ReactNode) => () => openModal?.({ content });
  return (
    <>
      <Text onPress={open(<Content name="A" />)}>open A</Text>
      <Text onPress={open(<Content name="B" />)}>open B</Text>
      <Text onPress={open(<Broken />)}>open broken</Text>
    </>
  );
}
function Broken(): null {
  throw new Error('Sin datos');
}
function Content({ name }: { name: string }) {
  const { closeModal } = useUI();
  return (
    <>
      <Text>{name}</Text>
      <Text onPress={() => {}}>stay</Text>
      <Text onPress={closeModal}>done</Text>
    </>
  );
}

test.each([
  ['a press beside the content', () => fireEvent.press(screen.getByLabelText('Cerrar'))],
  ['a press on what is no control', () => fireEvent.press(screen.getByText('A'))],
  ['a control of the content', () => fireEvent.press(screen.getByText('done'))],
  ['the back button', () => fireEvent(screen.getByText('A'), 'requestClose')],
])('%s closes the modal, and another can open', (_, close) => {
  render(
    <Layout>
      <Openers />
    </Layout>,
  );
  fireEvent.press(screen.getByText('open A'));
  fireEvent.press(screen.getByText('stay'));
  expect(screen.getByText('A')).toBeVisible();

  close();
  expect(screen.queryByText('A')).toBeNull();
  fireEvent.press(screen.getByText('open B'));
  expect(screen.getByText('B')).toBeVisible();
});

test('content that fails leaves the screen and its next modal usable', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <Layout>
      <Openers />
    </Layout>,
  );
  fireEvent.press(screen.getByText('open broken'));
  expect(screen.getByText('Sin datos')).toBeVisible();
  expect(screen.queryByLabelText('Cerrar')).toBeNull();

  fireEvent.press(screen.getByText('open A'));
  expect(screen.getByText('A')).toBeVisible();
  logged.mockRestore();
});

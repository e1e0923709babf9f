import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo, Text } from 'react-native';

import { CoverProvider } from '../modal/Coverable';
import { LiveText } from './LiveText';

jest.unmock('./speak');

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const heard = () => {
  act(() => jest.advanceTimersByTime(2000));
  const words = announce.mock.calls.map(([text]) => text);
  announce.mockClear();
  return words;
};

beforeEach(() => jest.useFakeTimers());

test('an iPhone says what comes and what changes, once', () => {
  const form = (error?: string) => <LiveText>{error}</LiveText>;
  render(form());
  expect(heard()).toEqual([]);
  screen.rerender(form('Escribe tu correo'));
  screen.rerender(form('Escribe tu correo'));
  expect(heard()).toEqual(['Escribe tu correo']);
  screen.rerender(form());
  screen.rerender(form('Escribe tu correo'));
  expect(heard()).toEqual(['Escribe tu correo']);
});

test('an iPhone doesn’t stop at an empty text', () => {
  const form = (error?: string) => <LiveText testID="error">{error}</LiveText>;
  const canBeReached = () => screen.getByTestId('error').props.accessible;
  render(form());
  expect(canBeReached()).toBe(false);
  screen.rerender(form('Escribe tu correo'));
  expect(canBeReached()).not.toBe(false);
});

test('of a quantity only the last of quick changes is said, and not what it comes with', () => {
  const quantity = (count: number) => <LiveText startsSilent>{count}</LiveText>;
  render(quantity(1));
  expect(heard()).toEqual([]);
  for (const count of [2, 3, 4]) screen.rerender(quantity(count));
  expect(heard()).toEqual(['4']);
  screen.rerender(quantity(1));
  expect(heard()).toEqual(['1']);
});

test('texts within a text are said with it, and what several places say is said once', () => {
  render(
    <>
      <LiveText>
        Mostrando <Text>{4} promociones</Text>
      </LiveText>
      <LiveText>{'Mostrando\n4 promociones'}</LiveText>
    </>,
  );
  expect(heard()).toEqual(['Mostrando 4 promociones']);
});

test('a screen that is not in front is silent, and so is what lies under a cover', () => {
  const app = (isFocused: boolean, cover: ReactNode, text: string) => (
    <CoverProvider value={cover}>
      <NavigationContext.Provider value={{ isFocused: () => isFocused } as any}>
        <LiveText>{text}</LiveText>
      </NavigationContext.Provider>
    </CoverProvider>
  );
  render(app(false, null, 'Uno'));
  screen.rerender(app(true, <Text>Sin conexión</Text>, 'Dos'));
  expect(heard()).toEqual([]);
  screen.rerender(app(true, null, 'Tres'));
  expect(heard()).toEqual(['Tres']);
});

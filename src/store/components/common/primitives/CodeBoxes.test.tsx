/*
 * Renders the boxes with a fixed code and checks which one is marked, what is told about
 * completeness, and how a press handles the keyboard. The code changes only by rendering again,
 * since setCode does nothing here.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';

import { CodeBoxes } from './CodeBoxes';

/**
 * Boxes are found by identity with this object, so it must reach the view unchanged.
 */
const marked = { borderWidth: 2 };
const input = createRef<TextInput>();
const tellReady = jest.fn();

const boxes = (code: string) => (
  <CodeBoxes
    code={code}
    setCode={() => {}}
    maximumLength={4}
    setIsPinReady={tellReady}
    componentRef={input}
    styles={{ focusedBox: marked }}
  />
);
const markedBoxes = () =>
  screen.UNSAFE_getAllByType(View).filter(({ props }) => props.style === marked);
const press = () => fireEvent.press(screen.getByText('2'));

test('marks the box that comes next, and tells whether the code is complete', () => {
  render(boxes('204'));
  expect(markedBoxes()).toHaveLength(0);
  press();
  expect(markedBoxes()).toHaveLength(1);
  // Three digits mark index 3, the fourth box, which is still empty.
  expect(within(markedBoxes()[0]!).queryByText(/\d/)).toBeNull();
  expect(tellReady).toHaveBeenLastCalledWith(false);

  screen.rerender(boxes('2048'));
  // At four digits the index is held at 3, so the last box stays marked.
  within(markedBoxes()[0]!).getByText('8');
  expect(tellReady).toHaveBeenLastCalledWith(true);

  screen.unmount();
  expect(tellReady).toHaveBeenLastCalledWith(false);
});

test.each([
  ['closed by the back button, which leaves the focus', false, ['blur', 'focus']],
  ['open', true, ['focus']],
])('a press brings a keyboard that is %s', (_, isVisible, expected) => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isVisible);
  render(boxes('2'));
  const done: string[] = [];
  // The ref is filled only by rendering, so the spies come after it; they record the order of
  // calls.
  for (const name of ['blur', 'focus'] as const) {
    jest.spyOn(input.current!, name).mockImplementation(() => void done.push(name));
  }
  press();
  expect(done).toEqual(expected);
});

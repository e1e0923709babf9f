/*
 * Renders the input variants by name inside a small stateful form, then checks what a customer
 * would notice: the border's colour, whether a password is masked, which codes are reported and
 * how large the code's boxes are. Each test calls open, then drives the field by its label. What
 * the field reports goes to one shared mock, which is cleared before each test.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { StyleguideProvider } from '@/framework/styles/StyleguideProvider';
import theme from '@/theme';

import { DefaultTextInput } from './DefaultTextInput';
import { InputVariants } from './InputVariants';

const config = {
  theme,
  styles: {},
  CustomComponents: {},
  sharedComponents: { ui: {}, icons: {}, utils: {} },
};
/**
 * The sheet's own border, expected wherever a variant lays no colour over it.
 */
const sheetBorder = '#E5E5E5';
/**
 * The three widths stand for nothing but themselves: they tell which of the box styles was picked.
 */
const styles = StyleSheet.create({
  inputContainer: { borderColor: sheetBorder },
  SplitBoxes: { width: 3 },
  SplitBoxesSmall: { width: 2 },
  SplitBoxesZoom: { width: 1 },
});

const report = jest.fn();
beforeEach(() => report.mockClear());

/** Draws a variant that keeps what it reports, as a form does. */
function open(name: string, props: Partial<ComponentProps<typeof DefaultTextInput>> = {}) {
  const Variant = InputVariants[name]!;
  function Field() {
    const [value, setValue] = useState(props.value);
    return (
      <Variant
        placeholder="Correo"
        styles={styles}
        {...props}
        value={value}
        onChangeText={(next) => {
          report(next);
          setValue(next);
        }}
      />
    );
  }
  render(
    <StyleguideProvider config={config}>
      <Field />
    </StyleguideProvider>,
  );
}

/**
 * Flattening gives undefined for a view without a style, so the empty object lets the tests read a
 * key of any entry.
 */
const viewStyles = () =>
  screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style) ?? {});

const { error, success, primary } = theme.palette;

// An error wins over everything, and a value wins over focus. Focus colours only an empty, valid
// default field; the phone variant ignores it, so its row keeps the sheet's border.
test.each([
  ['default', '', false, false, sheetBorder],
  ['default', '', true, false, primary.main],
  ['default', 'a', true, false, success.main],
  ['default', 'a', false, false, success.main],
  ['default', 'a', true, true, error.main],
  ['default', '', false, true, error.main],
  ['phone', '', true, false, sheetBorder],
  ['phone', '3', false, false, success.main],
  ['phone', '3', false, true, error.main],
])(
  'the border of "%s" with "%s", focused %s, wrong %s',
  (name, value, focus, isInvalid, colour) => {
    open(name, { value, isInvalid });
    if (focus) fireEvent(screen.getByLabelText('Correo'), 'focus');
    expect(viewStyles().find(({ borderColor }) => borderColor)?.borderColor).toBe(colour);
  },
);

test('a password is masked until its eye is pressed, and again by the next press', async () => {
  open('default', { isPassword: true, value: 'panela' });
  const isMasked = () => screen.getByLabelText('Correo').props.secureTextEntry;
  expect(isMasked()).toBe(true);
  await userEvent.press(screen.getByLabelText('Mostrar contraseña'));
  expect(isMasked()).toBe(false);
  await userEvent.press(screen.getByLabelText('Ocultar contraseña'));
  expect(isMasked()).toBe(true);
});

test('a code is reported when it is complete, and one that takes its place too', () => {
  open('otp-code');
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/Código/), text);
  type('20481');
  expect(report).not.toHaveBeenCalled();
  type('204816');
  // Deleting a digit reports nothing, but makes the code incomplete, so that the next sixth digit
  // counts as a new completion.
  type('20481');
  // What the phone fills in from a message.
  type('204817');
  // Here one full code replaces another with no incomplete step between them, and must still be
  // reported.
  type('975310');
  expect(report.mock.calls).toEqual([['204816'], ['204817'], ['975310']]);
});

// The rows sit on both sides of each limit: 320 still gets the smallest boxes, 321 to 379 the
// middle ones, and 380 the full size.
test.each([
  [320, 1],
  [321, 2],
  [379, 2],
  [380, 3],
])('on a window %i wide the code has boxes of size %i', (width, size) => {
  const window = { width, height: 640, scale: 2, fontScale: 1 };
  act(() => Dimensions.set({ window, screen: window }));
  open('otp-code');
  expect(viewStyles().filter((style) => style.width === size)).toHaveLength(6);
});

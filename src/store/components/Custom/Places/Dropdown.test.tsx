import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { onBackPress } from '@/device/backButton';

import { Dropdown } from './Dropdown';

const mockLeave = jest.fn();
jest.mock('@/device/backButton', () => ({ onBackPress: jest.fn(() => () => mockLeave()) }));

const departments = ['Bogotá, D.C.', 'Antioquia', 'Norte De Santander', 'Santander'];
const cities = ['Cúcuta', 'Ocaña'];
const mistake = 'Por favor selecciona una opción valida';
const onChange = jest.fn();
const setOpenDepartmentMenu = jest.fn();
beforeEach(() => jest.clearAllMocks());

const list = (options = departments, value = '') => (
  <Dropdown
    name="Departamento"
    style={{}}
    options={options}
    value={value}
    onChange={onChange}
    openDepartmentMenu
    setOpenDepartmentMenu={setOpenDepartmentMenu}
  />
);
const box = () => screen.getByPlaceholderText('Busca tu departamento');
const shown = (all = [...departments, ...cities]) => all.filter((one) => screen.queryByText(one));

test('finds what contains the text, whatever its case and accents', () => {
  render(list());
  expect(shown()).toEqual(departments);

  fireEvent.changeText(box(), 'SAN');
  expect(shown()).toEqual(['Norte De Santander', 'Santander']);

  fireEvent.changeText(box(), 'bogota');
  expect(shown()).toEqual(['Bogotá, D.C.']);

  // Keyboards put a blank behind a word that they complete.
  fireEvent.changeText(box(), 'Antioquia ');
  expect(shown()).toEqual(['Antioquia']);

  fireEvent.changeText(box(), 'bogotan');
  expect(shown()).toEqual([]);
  expect(screen.getByText('No se encontraron coincidencias')).toBeTruthy();

  screen.rerender(list(cities));
  expect(shown()).toEqual(cities);
  expect(box().props.value).toBe('bogotan');
});

test('a choice closes the menu; a text that is none is refused', () => {
  render(list(departments, 'Antioquia'));
  fireEvent.changeText(box(), 'sant');
  fireEvent(box(), 'submitEditing');
  expect(screen.getByText(mistake)).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Santander'));
  expect(setOpenDepartmentMenu).toHaveBeenCalledWith(false);
  expect(onChange).toHaveBeenCalledWith('Santander');
  expect(screen.queryByText(mistake)).toBeNull();

  screen.rerender(list(departments, 'Santander'));
  expect(box().props.value).toBe('Santander');
});

test.each([
  ['bogota', 'Bogotá, D.C.'],
  ['santander ', 'Santander'],
])('the keyboard’s key takes what "%s" finds alone or names whole', (typed, option) => {
  render(list());
  fireEvent.changeText(box(), typed);
  fireEvent(box(), 'submitEditing');
  expect(onChange.mock.calls).toEqual([[option]]);
  expect(setOpenDepartmentMenu).toHaveBeenCalledWith(false);
  expect(screen.queryByText(mistake)).toBeNull();
});

test('unfolds under its box, unless it is disabled', () => {
  const inline = (disabled: boolean) => (
    <Dropdown name="Género" style={{}} options={cities} onChange={onChange} disabled={disabled} />
  );
  render(inline(true));
  const closed = () => screen.getByLabelText('Género: Selecciona una opción');
  fireEvent.press(closed());
  expect(shown()).toEqual([]);

  screen.rerender(inline(false));
  fireEvent.press(closed());
  expect(shown()).toEqual(cities);
  fireEvent.press(screen.getByText('Ocaña'));
  expect(onChange).toHaveBeenCalledWith('Ocaña');
  expect(shown()).toEqual([]);
});

test('a way back closes what has unfolded, and drops what was typed', () => {
  render(<Dropdown name="Género" style={{}} options={cities} value="Ocaña" onChange={onChange} />);
  const open = () => fireEvent.press(screen.getByLabelText('Género: Ocaña'));
  expect(onBackPress).not.toHaveBeenCalled();
  open();
  fireEvent.changeText(screen.getByDisplayValue('Ocaña'), 'cuc');
  expect(shown()).toEqual(['Cúcuta']);
  act(() => jest.mocked(onBackPress).mock.lastCall![0]());
  expect(mockLeave).toHaveBeenCalledTimes(1);
  open();
  expect(shown()).toEqual(cities);
});

test.each([
  ['a choice', () => fireEvent.press(screen.getByText('Ocaña'))],
  ['its button', () => fireEvent.press(screen.getByLabelText('Cerrar Género'))],
  ['a way back', () => act(() => jest.mocked(onBackPress).mock.lastCall![0]())],
])('closes the keyboard before %s takes the field with the focus away', (_, fold) => {
  const field = () => screen.queryByPlaceholderText('Selecciona una opción');
  const hadField: boolean[] = [];
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  dismiss.mockImplementation(() => void hadField.push(!!field()));
  render(<Dropdown name="Género" style={{}} options={cities} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('Género: Selecciona una opción'));
  expect(hadField).toEqual([]);
  fold();
  expect(hadField).toEqual([true]);
  expect(field()).toBeNull();
  dismiss.mockRestore();
});

import { whenRead } from './whenRead';

test('its names are known before any entry is got', () => {
  const header = jest.fn(() => 'header');
  const table = whenRead({ header, form: () => 'form' });
  expect(Object.keys(table)).toEqual(['header', 'form']);
  expect('header' in table).toBe(true);
  expect(header).not.toHaveBeenCalled();
  expect(table.header).toBe('header');
});

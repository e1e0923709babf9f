/*
 * Checks how StoreIcons finds an icon by its name and styles it, by the props that reach the drawn
 * Svg, or undefined when nothing is drawn.
 */
import { render, screen } from '@testing-library/react-native';

import { Svg } from '@/device/svg';
import { useStyles } from '@/framework/styles/useStyles';

import { StoreIcons } from './StoreIcons';

jest.mock('@/framework/styles/useStyles', () => ({ useStyles: jest.fn(() => ({})) }));

const draw = (props?: object) => {
  render(<StoreIcons componentName="store-icons" props={{ ...props }} />);
  return screen.UNSAFE_queryByType(Svg)?.props;
};

it('draws the icon of the small controls where both sets have the name', () => {
  expect(draw({ name: 'ArrowDown' })).toMatchObject({ width: 24, viewBox: '0 0 24 24' });
});

// Plain objects inherit toString, so only names that the table itself holds may count.
it.each([{ name: 'Unknown' }, { name: 'toString' }, {}])('draws nothing for %j', (props) => {
  expect(draw(props)).toBeUndefined();
});

// The document's style only names a sheet; the sheet's container takes its place, even when
// undefined.
it('lays the container of its sheet on the icon, and never the name of the sheet', () => {
  expect(draw({ name: 'Delete', style: 'bare' })?.style).toBeUndefined();
  jest.mocked(useStyles).mockReturnValue({ container: { margin: 4 } });
  expect(draw({ name: 'Delete', style: 'spaced' })?.style).toEqual({ margin: 4 });
});

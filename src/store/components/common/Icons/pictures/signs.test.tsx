/*
 * Renders two signs and reads the colours from the drawn shapes: which prop recolours the X, and
 * which parts of the question sign each of its colours reaches.
 */
import { render, screen } from '@testing-library/react-native';

import { Circle, Path } from '@/device/svg';

import { signs } from './signs';

const { ExitIcon, QuestionIcon } = signs;

/**
 * Fails unless exactly one path is drawn.
 */
const line = () => screen.UNSAFE_getByType(Path).props.stroke;

describe('ExitIcon', () => {
  it.each([
    ['#595959', {}],
    ['#fff', { color: '#fff' }],
    ['#808080', { fill: '#808080', stroke: '#808080' }],
    ['#fff', { fill: '#fff' }],
  ])('is %s when given %j', (colour, props) => {
    render(<ExitIcon {...props} />);
    expect(line()).toBe(colour);
  });
});

it('puts the question sign on a disc of the colour of its border', () => {
  render(<QuestionIcon width={20} height={20} borderColor="#FFFFFF" questionSignColor="#E30613" />);
  // The circles come in drawing order, so the disc is first.
  const [disc, dot] = screen.UNSAFE_getAllByType(Circle);
  expect([disc!.props.fill, dot!.props.fill, line()]).toEqual(['#FFFFFF', '#E30613', '#E30613']);
});

/*
 * Checks that the title and the explanation of a failed load are both polite live regions, so that
 * a screen reader speaks them.
 */
import { render, screen } from '@testing-library/react-native';

import { LoadFailure } from './LoadFailure';

test('who can’t see a failure hears also what they should know of it', () => {
  const words = ['No pudimos abrir esta página', 'Si tu pago alcanzó a hacerse, te lo diremos.'];
  render(<LoadFailure title={words[0]!} text={words[1]} retry={() => {}} />);
  const told = words.map((each) => screen.getByText(each).props.accessibilityLiveRegion);
  expect(told).toEqual(['polite', 'polite']);
});

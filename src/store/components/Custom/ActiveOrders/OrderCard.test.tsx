import { render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';

import type { OpenOrder } from '@/state/tracking/useOpenOrders';

import { OrderCard } from './OrderCard';

jest.mock('@/state/store/useIsExpress', () => ({ useIsExpress: () => false }));
jest.mock('@/store/components/common/primitives/Link', () => ({ Link: () => null }));

const picked = { label: 'En alistamiento', step: 1, deliveryDay: '' } as const;
const confirmed = { label: 'Confirmado', step: 0, deliveryDay: '', isConfirmed: true } as const;
const chatUrl = 'https://chat.example';

test.each<[string, string | undefined, OpenOrder['progress'], height: number, hasChat: boolean]>([
  ['with a chat', chatUrl, picked, 188, true],
  ['that has none', '', picked, 129, false],
  ['that the courier has only confirmed', chatUrl, confirmed, 129, false],
  ['whose chat is still asked for', undefined, picked, 188, false],
  ['that nothing is known of after a restart', undefined, undefined, 188, false],
])('a card of an order %s has room for it alone', (_, url, progress, minHeight, hasChat) => {
  const chat = { chatUrl: url, picker: 'Luz' };
  const order = { id: '1500-01', chat, progress, isCancelling: false };
  render(<OrderCard item={order} cardWidth={300} isVrumo={false} />);
  const heights = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten(props.style)?.minHeight);
  expect(heights).toContain(minHeight);
  expect(screen.queryByText('Chatea con tu alistador') !== null).toBe(hasChat);
});

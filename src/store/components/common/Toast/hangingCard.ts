import { shadow } from '@/theme/looks';

/** A card that hangs from the status bar, above the place that it is given. */
export const hangingCard = {
  width: '100%',
  minHeight: 60,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-evenly',
  paddingVertical: 8,
  borderBottomLeftRadius: 10,
  borderBottomRightRadius: 10,
  backgroundColor: '#fff',
  boxShadow: shadow,
  transform: [{ translateY: -40 }],
} as const;

/** How many lines of a message are shown. With large letters the name of a product alone takes three. */
export const messageLines = 6;

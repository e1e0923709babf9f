import { colours } from '@/theme/looks';

/** The customer's orders. */
export const orderList = {
  'styles.order-list': {
    containerMain: { flex: 1, backgroundColor: colours.ground },
  },
};

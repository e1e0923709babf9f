/*
 * Styles the card of an open order: a framed box with a row for the order and its chat button,
 * texts for status and delivery, and a bar of steps for progress. Small dots for moving between
 * several cards lie outside that box. State is shown by layering, as a step takes its shape from
 * one style and its colour from another.
 */
import { colours, corners, texts } from '@/theme/looks';

import { chip, row } from './shared';

/**
 * Has no colour, so a step needs activeStep or inactiveStep as well. The steps share the width
 * equally: four of them in 304 leave 304 - 3 × 4 = 292, or 73 each. The radius is half the height,
 * which rounds the ends fully, and middleStep must come after it to square them.
 */
const bar = { flex: 1, height: 4, borderRadius: 2 };

/** The customer's open orders, on the homes. */
export const activeOrders = {
  'styles.active-order-styles': {
    oneActiveOrderStyle: { alignItems: 'center' },
    cardsIndicator: { ...row, justifyContent: 'center', gap: 8, marginTop: 8 },
    containerAnimation: { width: 8, height: 8, borderRadius: 4 },

    mainContainer: {
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: colours.line,
      borderRadius: corners.card,
      backgroundColor: colours.grouped,
    },
    secondContainer: { flexGrow: 1, gap: 12, padding: 12 },
    firstRowContainer: { ...row, alignItems: 'center', gap: 8 },
    // The long numbers of orders have room beside the way into the chat.
    orderIdText: { ...texts.strong, fontSize: 13 },
    orderStatusText: { ...texts.secondary, color: colours.text },
    orderDeliveryDateText: { ...texts.secondary, fontFamily: '{fonts.primary.bold}' },
    buttonChatContainer: { ...chip, paddingVertical: 4, backgroundColor: colours.ground },
    chatButtonText: {
      ...texts.strong,
      textAlign: 'center',
      color: colours.choice,
    },
    messageInfoCard: { ...texts.secondary, textAlign: 'center' },

    stepsContainer: { ...row, gap: 4 },
    stepStyles: bar,
    activeStep: { backgroundColor: colours.choice },
    inactiveStep: { backgroundColor: colours.line },
    middleStep: { borderRadius: 0 },
  },
};

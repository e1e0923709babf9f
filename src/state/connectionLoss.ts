/**
 * Whether the app's screens had to go for lack of a connection since the app was started. They begin anew
 * after that, but for the same customer.
 */
export const connectionLoss = { hasHappened: false };

/** The input for which the platform gives an `authToken`, the value of a sign-in cookie. */
export const exchangeOf = (accessToken: string | null) => ({
  providerId: 'main',
  accessToken,
  duration: 120,
});

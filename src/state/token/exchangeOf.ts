/** What the platform gives an `authToken` for, the value of a sign-in cookie. */
export const exchangeOf = (accessToken: string | null) => ({
  providerId: 'main',
  accessToken,
  duration: 120,
});

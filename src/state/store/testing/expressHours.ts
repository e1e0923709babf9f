const days = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** Content in which the express store keeps these hours on every day; without any it never closes. */
export const expressHours = (start = '00:00', end = start): any => ({
  pdpBenefits: [{}, { dateShow: Object.fromEntries(days.map((day) => [day, [{ start, end }]])) }],
});

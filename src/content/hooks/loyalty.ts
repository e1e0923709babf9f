import { chainService, userService } from './requests';
import { template } from './template';

/** What the loyalty programme draws among its members, open and over. */
export const useGetEventsQP = template({
  name: 'useGetEventsQP',
  ...userService('GET', 'events'),
  requires: ['result'],
  exec: [{ name: 'useGetEventsQP' }],
});

/** What the loyalty programme draws among its members: events that are over tell their winners. */
export const useGetWinnersQP = template({
  ...useGetEventsQP,
  name: 'useGetWinnersQP',
  exec: [{ name: 'useGetWinnersQP' }],
});

/** The movements of a member's points. */
export const useGetQPPoints = template({
  name: 'useGetQPPoints',
  ...userService('GET', 'points'),
  requires: [],
  exec: [{ name: 'useGetQPPoints' }],
});

export const useGetQPTotalPoints = template({
  name: 'useGetQPTotalPoints',
  ...userService('GET', 'total-points'),
  requires: [],
  exec: [{ name: 'useGetQPTotalPoints' }],
});

export const useRaffleInformation = template({
  name: 'useRaffleInformation',
  ...userService('GET', 'raffle-information'),
  requires: ['result'],
  exec: [{ name: 'useRaffleInformation' }],
});

const employees = 'promotions/promotions-employee';

/** The promotion that an employee's code stands for. */
export const useGetPromotionsEmployeeInfo = template({
  name: 'useGetPromotionsEmployeeInfo',
  ...chainService('GET', `${employees}/info`),
  requires: [],
  exec: [{ name: 'useGetPromotionsEmployeeInfo' }],
});

/** What is cheaper with one of the employees' promotions. `env` has its id as `promotionId`. */
export const useGetDetailPromotionsEmployee = template({
  name: 'useGetDetailPromotionsEmployee',
  ...chainService('GET', `${employees}/{promotionId}/products`),
  requires: [],
  exec: [{ name: 'useGetDetailPromotionsEmployee' }],
});

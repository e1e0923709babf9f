/*
 * Ties the routes of the loyalty programme and of the employee promotions to the functions that
 * present their content. Handlers return bare content, and `userService` or `employeeService`
 * wraps them. Both points routes start from `pointsAccount`, so the list and the total rest on the
 * same account. The employee code is looked up through `ownerOf`, which yields nothing for a
 * document that isn't the caller's own.
 */
import { presentAllies } from '../loyalty/allies';
import { presentCoupons } from '../loyalty/coupons';
import {
  presentCodePromotion,
  presentEmployeeBanner,
  presentEmployeePromotions,
  presentPromotedGoods,
} from '../loyalty/employeePromotions';
import { presentEvents } from '../loyalty/events';
import { pointsAccount, presentMovement } from '../loyalty/pointsAccount';
import { presentRaffles } from '../loyalty/raffles';
import { winnersRoutes } from '../loyalty/winners';
import type { Area } from './area';
import { employeeService, userService } from './chainServices';
import { ownerOf } from './members';

/** The kinds of movements that can be asked for, by the service's names. */
const groups = {
  todos: undefined,
  acumulacion: 'Acumulación',
  redencion: 'Redención',
  vencidos: 'Vencimientos',
};

/**
 * The routes below build their keys from this path.
 */
const employees = '/v1/api/promotions/promotions-employee';

/** What the programme gives its members, and the chain those who work for it. */
export const loyalty: Area = {
  routes: {
    'GET /v1/api/userservice/points': userService((call) => {
      const { movements } = pointsAccount(call);
      // An account without movements gets an explicit null here, while the total below leaves
      // `result` out altogether.
      if (!movements.length) return { result: null };
      const data = Object.entries(groups).map(([name, type]) => ({
        [name]: movements.filter((one) => !type || one.type === type).map(presentMovement),
      }));
      return { result: { data } };
    }),
    'GET /v1/api/userservice/total-points': userService((call) => {
      const { movements, points, expiring } = pointsAccount(call);
      // No movements means no result, not a total of zero points.
      if (!movements.length) return {};
      // The single total still travels in a list, as the first item of `data`.
      return { result: { data: [{ puntos: points, puntosVencer: expiring }] } };
    }),
    'GET /v1/api/userservice/getAliados': userService(presentAllies),
    'GET /v1/api/userservice/raffle-information': userService((call) => ({
      result: presentRaffles(call),
    })),
    'GET /v1/api/userservice/events': userService((call) => ({ result: presentEvents(call) })),
    'POST /v1/api/userservice/coupons': userService((call) => ({ result: presentCoupons(call) })),
    ...winnersRoutes,

    [`GET ${employees}`]: employeeService(presentEmployeePromotions),
    [`GET ${employees}/images`]: employeeService(presentEmployeeBanner),
    [`GET ${employees}/info`]: employeeService(presentCodePromotion),
    [`GET ${employees}/:id/products`]: employeeService(presentPromotedGoods),
    [`POST ${employees}/code`]: employeeService((call) => [
      { codigo_empleado: ownerOf(call, call.body?.numeroDocumento)?.employeeCode },
    ]),
  },
};

import { reportError, type ErrorReport } from '@/framework/telemetry/reportError';

import type { CartStoreState } from './CartStoreState';

interface CartFailure extends Omit<ErrorReport, 'attributes'> {
  service: string;
  description: string;
  operation: string;
  severity: 'LOW' | 'MEDIUM' | 'HIGH';
}

type Details = Record<string, string | undefined>;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Reports a failure of the cart together with the customer whom it hit. */
function report({ segment, tipo, mensaje, ...attributes }: CartFailure, details: Details): void {
  reportError({
    segment,
    tipo,
    mensaje,
    attributes: { ...attributes, component: 'useCartStore', ...details },
  });
}

type Cart = Pick<CartStoreState, 'user' | 'orderFormId'>;

const customer = ({ user }: Cart): Details => ({ email: user?.email, user_id: user?.id });
const request = (cart: Cart, error: unknown): Details => ({
  ...customer(cart),
  order_form_id: cart.orderFormId,
  error_message: messageOf(error),
});

export const cartReports = {
  nothingToRead: (cart: Cart) =>
    report(
      {
        segment: 'API_ERRORS',
        tipo: 'NO_ORDER_FORM_ID',
        mensaje: 'No hay orderFormId para sincronizar',
        service: 'getOrderFormDataFetch',
        description: 'OrderFormId no disponible en syncingOrderForm',
        operation: 'ORDER_FORM_SYNC',
        severity: 'MEDIUM',
      },
      customer(cart),
    ),

  readFailed: (cart: Cart, error: unknown) =>
    report(
      {
        segment: 'API_ERRORS',
        tipo: 'API_CALL_FAILURE',
        mensaje: 'Error al obtener datos del orderForm',
        service: 'getOrderFormDataFetch',
        description: 'Falló la obtención del orderForm para sincronización',
        operation: 'ORDER_FORM_SYNC',
        severity: 'HIGH',
      },
      request(cart, error),
    ),

  nowhereToSend: (cart: Cart) =>
    report(
      {
        segment: 'API_ERRORS',
        tipo: 'NO_ORDER_FORM_ID',
        mensaje: 'No se encontró orderFormId para sincronizar el carrito',
        service: 'cartStore-syncWithBackend',
        description: 'Intento de sincronización sin orderFormId válido',
        operation: 'CART_SYNC',
        severity: 'HIGH',
      },
      customer(cart),
    ),

  additionsFailed: (cart: Cart, error: unknown, count: number) =>
    report(
      {
        segment: 'API_ERRORS',
        tipo: 'API_CALL_FAILURE',
        mensaje: 'Error al agregar items al carrito',
        service: 'addToCartFetch',
        description: `Falló agregar ${count} items al carrito`,
        operation: 'CART_ADD_ITEMS',
        severity: 'HIGH',
      },
      request(cart, error),
    ),

  updatesFailed: (cart: Cart, error: unknown, count: number) =>
    report(
      {
        segment: 'API_ERRORS',
        tipo: 'API_CALL_FAILURE',
        mensaje: 'Error al actualizar items del carrito',
        service: 'updateItemsToCartFetch',
        description: `Falló actualizar ${count} items: ${messageOf(error)}`,
        operation: 'CART_UPDATE_ITEMS',
        severity: 'HIGH',
      },
      request(cart, error),
    ),

  removalsFailed: (cart: Cart, error: unknown, count: number) =>
    report(
      {
        segment: 'API_ERRORS',
        tipo: 'REMOVE_ITEMS_FAILURE',
        mensaje: 'Error al remover items del carrito',
        service: 'updateItemsToCartFetch',
        description: `Falló remover ${count} items: ${messageOf(error)}`,
        operation: 'CART_REMOVE_ITEMS',
        severity: 'MEDIUM',
      },
      request(cart, error),
    ),

  addingFailed: (cart: Cart, error: unknown) =>
    report(
      {
        segment: 'SYSTEM_ERRORS',
        tipo: 'ADD_ITEM_UNEXPECTED_ERROR',
        mensaje: 'Error inesperado en el flujo de agregar items al carrito',
        service: 'useCartStore-addItem',
        description: `Error crítico en addItem: ${messageOf(error)}`,
        operation: 'CART_ADD_ITEM',
        severity: 'HIGH',
      },
      { ...customer(cart), error_message: messageOf(error) },
    ),
};

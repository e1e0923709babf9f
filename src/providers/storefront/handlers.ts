/*
 * Gathers the handlers in the groups under which the hooks look them up: `useLogin` picks
 * `provider.auth.useLogin`, for instance. Group and member names must match those selectors, and
 * `shopifyProvider` hands the groups out.
 */
import { handler as useAddItem } from './cart/useAddItem';
import { handler as useCart } from './cart/useCart';
import { handler as useRemoveItem } from './cart/useRemoveItem';
import { handler as useUpdateItem } from './cart/useUpdateItem';
import { handler as useSearch } from './catalog/useSearch';
import { handler as useCustomer } from './customer/useCustomer';
import { handler as useLogin } from './customer/useLogin';
import { handler as useLogout } from './customer/useLogout';
import { handler as useSignup } from './customer/useSignup';

export const cart = { useCart, useAddItem, useUpdateItem, useRemoveItem };
export const customer = { useCustomer };
export const products = { useSearch };
export const auth = { useLogin, useLogout, useSignup };

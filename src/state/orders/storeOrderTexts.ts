import { capitalizeWords } from '@/framework/utilities/capitalizeWords';
import { localDay } from '@/framework/utilities/localDay';

import type { OrderStatusView } from './normalizeOrderStatus';
import type { StoreDelivery, StoreOrderRecord } from './StoreOrderRecord';
import { byDay, readTime, shortDay } from './times';

/**
 * Texts for the customer from the chain's record of an order. Some of them use the platform's order when there is no
 * record.
 */

const deliveryOf = (record?: StoreOrderRecord) => record?.shippingData?.logisticsInfo?.[0];

/**
 * The hours in which the last part of an order comes: an appliance can take days longer than the groceries beside it. None
 * if a part has none, as with a partner's carrier.
 */
export const lastWindow = (record?: StoreOrderRecord) =>
  record?.shippingData?.logisticsInfo
    ?.map(({ deliveryWindow }) => deliveryWindow)
    // Sorting puts what is undefined last.
    .sort((one, other) => (one?.endDateUtc ?? '').localeCompare(other?.endDateUtc ?? ''))
    .at(-1);

/** What there is to say of the parts in which an order comes, each thing once. */
const ofParts = (record: StoreOrderRecord | undefined, tell: (part: StoreDelivery) => string) =>
  [...new Set(byDay(record?.shippingData?.logisticsInfo).map(tell))].filter(Boolean).join(' y ');

/**
 * Between which hours an order comes, such as "8:00AM - 10:30AM". The times are written as UTC but mean Colombia's
 * hours, so they are taken as written.
 */
export const windowText = (record?: StoreOrderRecord): string =>
  ofParts(record, ({ deliveryWindow: { startDateUtc, endDateUtc } = {} }) =>
    [startDateUtc, endDateUtc].map(writtenHour).filter(Boolean).join(' - '),
  );

function writtenHour(time = ''): string {
  const [, written, minutes] = /T([01]\d|2[0-3]):([0-5]\d)/.exec(time) ?? [];
  if (!written) return '';
  const hours = Number(written);
  return `${hours % 12 || 12}:${minutes}${hours < 12 ? 'AM' : 'PM'}`;
}

/** In how many business days an order comes, or on which day. */
export function deliveryText(record?: StoreOrderRecord, order?: OrderStatusView): string {
  const days = ofParts(record, ({ shippingEstimate = '' }) =>
    shippingEstimate.includes('bd') ? shippingEstimate.replace('bd', '') : '',
  );
  if (days) return days === '1' ? '1 día hábil' : `${days} días hábiles`;
  // Without the day of the week.
  return order?.estimateDate.replace(/^\D+(?=\d)/, '') ?? '';
}

/**
 * The day on which an order comes, or its next part: the last one's where all should be there. A part counts until its day
 * is over, since it may be late.
 */
export function nextDay(record?: StoreOrderRecord): string {
  const days = byDay(record?.shippingData?.logisticsInfo).map((part) => part.shippingEstimateDate);
  const today = localDay(new Date());
  const next = days.find((day) => localDay(readTime(day) ?? new Date(0)) >= today);
  return shortDay(next ?? days.at(-1));
}

export function documentText(record?: StoreOrderRecord, document?: string): string | undefined {
  if (!document || !record?.documentType) return document;
  return `${record.documentType.includes('(CC)') ? 'C.C' : 'C.E'} ${document}`;
}

/** "BARRANQUILLA - ATLANTICO" becomes "BARRANQUILLA. Atlantico". */
export function cityText(record?: StoreOrderRecord, city = ''): string {
  const text = record?.city ?? city;
  const dash = text.lastIndexOf('-');
  if (dash < 0) return text;
  const place = text.slice(0, dash).trim();
  return `${place}${place.endsWith('.') ? '' : '.'} ${capitalizeWords(text.slice(dash + 1).trim())}`;
}

/**
 * The partner's carrier that brings an order, and the page where the customer can follow it; none for the chain's own
 * shops.
 */
export function carrierOf(record?: StoreOrderRecord): { name: string; page?: string } | undefined {
  const delivery = deliveryOf(record);
  const name = record?.transportadora || delivery?.deliveryCompany;
  if (delivery?.deliveryWindow || !name || !record?.seguimiento) return undefined;
  const isPage = /^https?:\/\//i.test(record.seguimiento);
  return { name, page: isPage ? record.seguimiento : undefined };
}

import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import type { ShownProduct } from '@/state/catalog/types';

import type { CardSettings } from './types';

const notes = { failed: 'Error registrando evento:' };

/** What events tell of a product: the first two categories of its first path, and its name. */
export function productValues({ categories, name }: Pick<ShownProduct, 'categories' | 'name'>) {
  const [section, category] = (categories?.[0] ?? '').split('/').filter(Boolean);
  return {
    section: section ?? 'Sin sección',
    product_name: name || 'Sin nombre',
    product_category: category ?? 'Sin categoría',
  };
}

/** A list's tag as the names of events hold it. */
export const eventTag = (tag?: string): string => (tag || 'Generic_Product').replaceAll(' ', '_');

type ListSettings = Pick<
  CardSettings,
  'analyticsTagAdd' | 'isMostPopular' | 'isActiveShowAnalytics'
>;

/** Reports a tap on a product, where the list asks for that. */
export function logProductClick(product: ShownProduct, list: ListSettings): void {
  if (!list.isMostPopular && !list.isActiveShowAnalytics) return;
  const name = `af_${eventTag(list.analyticsTagAdd)}_product_click_v3`;
  logMarketingEvent(name, productValues(product), notes);
}

export const logLastCravingClick = (product: ShownProduct): void =>
  void logMarketingEvent('af_last_craving_product_click', productValues(product), notes);

/*
 * Hands RelatedShelf the hook, title and settings for cross-selling, and draws nothing while the
 * CMS settings are absent or have the shelf switched off.
 */
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { RelatedShelf, type RelatedShelfProps } from './RelatedShelf';

/** What goes with the product. */
export function ProductPersonalizeCrosselling(props: RelatedShelfProps) {
  const settings = useCmsConfigStore(({ context }) => context?.configCrosselling);
  if (!settings?.showCrossellingShowCase) return null;
  return (
    <RelatedShelf
      {...props}
      hook="useCrossellingProducts"
      title={settings.titleText ?? ''}
      settings={settings}
      tag="cross selling"
    />
  );
}

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { RelatedShelf, type RelatedShelfProps } from './RelatedShelf';

/** What others have looked at who looked at the product. The service writes its title. */
export function ProductPersonalizeUpselling(props: RelatedShelfProps) {
  const settings = useCmsConfigStore(({ context }) => context?.configUpselling);
  if (!settings?.showUpsellingShowCase) return null;
  return (
    <RelatedShelf {...props} hook="useAlsoViewedUpsell" settings={settings} tag="modelo1 pdp" />
  );
}

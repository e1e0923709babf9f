import { useCommons } from '@/framework/commerce/useCommons';

import { RelatedShelf, type RelatedShelfProps } from './RelatedShelf';

/** What goes with the product. */
export function ProductPersonalizeCrosselling(props: RelatedShelfProps) {
  const settings = useCommons().StateMachine.getData('cmsManager')?.context.configCrosselling;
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

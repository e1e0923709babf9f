import { type ReactNode, useEffect } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { pdpBenefits } from '@/state/machines/cmsManager/content/benefits';
import { shippedContent } from '@/state/machines/cmsManager/content/shippedContent';
import { expressHours } from '@/state/store/testing/expressHours';

/** What the content team says, such as the logos of the cards; but the express store is always open. */
const content = {
  ...shippedContent,
  pdpBenefits: pdpBenefits.map((benefit, index) => ({
    ...benefit,
    ...expressHours().pdpBenefits[index],
  })),
};

/** Many pieces find out at their first draw whether the express store is open. */
export function WithContent({ children }: { children: ReactNode }) {
  const isThere = useCmsConfigStore(({ context }) => context === content);
  useEffect(() => void useCmsConfigStore.getState().setContext(content), []);
  return isThere && children;
}

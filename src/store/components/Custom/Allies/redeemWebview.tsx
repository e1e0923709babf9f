import type { BlockNode } from '@/framework/documents';
import type { PageParts } from '@/state/checkout/page/PageParts';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';

import { AccountPage } from '../Checkout/AccountPage';
import { ForMembers } from '../Programme/ForMembers';

interface RedeemWebviewNode extends BlockNode {
  props?: PageParts;
}

/** The web store's own page on which members turn points into what a partner gives for them. */
const RedeemWebview = ({ props }: RedeemWebviewNode) => (
  <ForMembers what="cómo usar tus puntos">
    <AccountPage
      path="/beneficios#/aliados-puntos-cirel/terpel"
      title="Canjea tus puntos"
      parts={props}
      loader={<LoadingWithLogo />}
    />
  </ForMembers>
);

export { RedeemWebview as redeemWebview };

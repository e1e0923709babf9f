import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { Link, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { InfoPicture } from '../ProductList/pictures';
import { findProductNotice } from '../ProductList/restrictions';
import type { RestrictedMessages } from '../ProductList/types';

interface RestrictionInputs {
  /** The paths of the product's categories. */
  categories?: string[];
  restrictedMessages?: RestrictedMessages;
  restrictedMessagesCart?: { message?: string };
  /** The cart has goods for which the customer has still to prove their age. */
  restrictedProductsInCart?: boolean;
}

interface PdpRestrictionBannerProps extends RestrictionInputs {
  /** The props of a node that a document holds. */
  props?: RestrictionInputs;
}

/** This part of a message is a link to the policy. */
const policy = 'Política de Venta de Productos Nocivos.';

/** The legal notice for goods with an age limit, on product pages and in the cart. */
export function PdpRestrictionBanner({ props, ...given }: PdpRestrictionBannerProps) {
  const sheet = useStyles('ageRestrictionBannerPDP&Cart');
  const { Navigation } = useCommons();
  const message = findMessage({ ...props, ...given }, Navigation.route()?.name);
  if (!message) return null;
  const [before, ...others] = message.split(policy);
  return (
    <View style={sheet.container}>
      <View style={sheet.iconContainer}>
        <InfoPicture color={colours.ground} />
      </View>
      <Text style={sheet.generalText}>
        {before}
        {others.length > 0 && (
          <Link href="/tyc_nocivos" text={policy} style={{ text: sheet.termsText }} />
        )}
        {others.join(policy)}
      </Text>
    </View>
  );
}

function findMessage(inputs: RestrictionInputs, route?: string): string | undefined {
  if (route === 'product') return findProductNotice(inputs.restrictedMessages, inputs.categories);
  const isInCart = route === 'cart.customer' && inputs.restrictedProductsInCart;
  return isInCart ? inputs.restrictedMessagesCart?.message : undefined;
}

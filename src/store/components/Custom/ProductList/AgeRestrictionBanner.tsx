import { useMemo } from 'react';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { useStyles } from '@/framework/styles/useStyles';
import { Text } from '@/store/components/common/primitives';

import { InfoPicture } from './pictures';
import { findNotice, liquorCollections, type Restrictions } from './restrictions';
import type { RestrictedMessages } from './types';

interface AgeRestrictionNode {
  props: Restrictions & { restrictedMessages?: RestrictedMessages };
}

/** Says above liquor, cigarettes and energy drinks what the law asks for. */
export function AgeRestrictionBanner({ props }: AgeRestrictionNode) {
  const styles = useStyles('ageRestrictionBannerPLP');
  const { Navigation } = useCommons();
  const menu = useCmsConfigStore(({ context }) => context?.megaMenu);
  const expressMenu = useCmsConfigStore(({ context }) => context?.megaMenuVrumo);
  const liquors = useMemo(
    () => [menu, expressMenu].flatMap((each) => liquorCollections(each)),
    [menu, expressMenu],
  );
  const { restrictedMessages, ...restrictions } = props;
  const notice = findNotice(restrictedMessages, Navigation.route()?.params, liquors, restrictions);
  if (!notice) return null;
  return (
    <View style={styles.container}>
      <View style={styles.iconContainer}>
        <InfoPicture />
      </View>
      <Text style={styles.restrictedMessage}>{notice}</Text>
    </View>
  );
}

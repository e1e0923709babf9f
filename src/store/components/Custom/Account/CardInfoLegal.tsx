/*
 * Lists the entries of `legalPages` in a scrolling column, one CardProfile for each, in the order
 * of that array. The `listTitle` of a page is taken out and set as `title` after the spread, since
 * it has to replace the title meant for the account menu.
 */
import { ScrollView, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';

import { CardProfile } from './CardProfile';
import { legalPages } from './legalPages';

interface CardInfoLegalNode extends BlockNode {
  props?: { style?: string };
}

/** All legal texts of the chain. */
export function CardInfoLegal({ props }: CardInfoLegalNode) {
  // CardProfile gets this sheet too, so it has to hold the styles of the rows besides those of the
  // two containers here.
  const styles = useStyles(props?.style);
  const atFoot = useFootRoom();
  return (
    <View style={styles.containerAuthenticated}>
      <ScrollView
        style={styles.containerCard}
        contentContainerStyle={atFoot}
        showsVerticalScrollIndicator
      >
        {legalPages.map(({ listTitle, ...page }) => (
          <CardProfile
            key={page.link}
            {...page}
            title={listTitle}
            icon={<icons.IconClip fill="#EC1D30" />}
            styles={styles}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/*
 * Shows a shelf of recommended products to a signed-in customer if the document switches it on.
 * WhenNear holds back the inner component, and with it the request, until the shelf is near.
 * useWish describes what to ask, useRecommendations turns that into a shelf and a renew function,
 * and the cards receive both. The same placeholder stands in before the shelf is near and while
 * its products are awaited.
 */
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { fullName } from '@/state/customer/fullName';
import { findUserId } from '@/state/recommendations/findUserId';
import { readShopper } from '@/state/recommendations/readShopper';
import { logBannerView } from '@/store/components/common/Banners/logBannerEvent';
import { InView } from '@/store/components/common/InView/InView';
import { WhenNear } from '@/store/components/common/InView/WhenNear';
import { ImageBackgroundComponent, Text } from '@/store/components/common/primitives';
import { colours, corners } from '@/theme/looks';

import { ShelfCards } from './ShelfCards';
import { ShelfPlaceholder } from './ShelfPlaceholder';
import type { RecommenderProps } from './types';
import { useRecommendations } from './useRecommendations';

/** A shelf of products that suit the customer. Only who is signed in has one. */
export function ProductPersonalizeRecommender({ props = {} }: { props?: RecommenderProps }) {
  const isSignedIn = useIsSignedIn();
  // A missing isActiveShowCaseCms counts as switched off. The hooks that ask for products live in
  // the inner component, so this return does not upset their order.
  if (!isSignedIn || !props.isActiveShowCaseCms) return null;
  return (
    <WhenNear placeholder={<Waiting />}>
      <Recommendations {...props} />
    </WhenNear>
  );
}

function Recommendations(props: RecommenderProps) {
  const { subTitleCopy, analyticsTag, isActiveShowAnalytics, isActiveHeaderSubTitleCms } = props;
  const sheet = useStyles(props.style ?? 'product-recommender-for-you');
  const { shelf, renew } = useRecommendations(useWish(props));
  // No shelf yet means the answer is still awaited, whereas a shelf with no products is a final
  // answer and takes the whole block away, title included.
  if (!shelf) return <Waiting />;
  if (shelf.products.length === 0) return null;

  // The switch is read when the shelf comes into view, and is also passed on to the cards for
  // their own events.
  const reportView = () => {
    if (!isActiveShowAnalytics) return;
    logBannerView(analyticsTag);
  };
  return (
    <InView onView={reportView}>
      <ImageBackgroundComponent
        source={{ uri: props.uriImage }}
        resizeMode="cover"
        style={styles.shelf}
      >
        <View style={styles.panel}>
          <View
            style={[
              styles.titles,
              sheet.containerTitleSubTitleProductoRecommender,
              !isActiveHeaderSubTitleCms && styles.withoutSubtitle,
            ]}
          >
            <Text style={sheet.textTitleProductoRecommender} accessibilityRole="header">
              {shelf.title}
            </Text>
            {isActiveHeaderSubTitleCms && (
              <Text style={sheet.textSubTitleProductoRecommender}>{subTitleCopy}</Text>
            )}
          </View>
          <View style={styles.cards}>
            <ShelfCards
              products={shelf.products}
              renew={renew}
              style="home-product-list-slider"
              isActiveShowAnalytics={isActiveShowAnalytics}
              analyticsTagAdd={analyticsTag}
            />
          </View>
        </View>
      </ImageBackgroundComponent>
    </InView>
  );
}

/** Asks with the customer's data and address as they are at that moment. */
function useWish({ department, category, subCategory, filterLevel }: RecommenderProps) {
  const { StateMachine } = useCommons();
  const { hooks } = useExtension();

  // Runs when products are asked for and not while drawing, so it must read the state machine
  // itself rather than rely on values from the last render.
  async function request() {
    // User and address are read in one go before the wait for the id, so both come from the same
    // moment.
    const { user, address } = readShopper(StateMachine);
    // The fallbacks replace null and undefined but let an empty string through. The levels are
    // filled independently: department 'moda' with filterLevel 'L2' and no category sends 'moda',
    // 'Not Available', 'Not Available' and 'L2'.
    return {
      userId: await findUserId(hooks, user),
      category_l1: department ?? 'Home-Principal',
      category_l2: category ?? 'Not Available',
      category_l3: subCategory ?? 'Not Available',
      filter_level: filterLevel ?? 'L1',
      geoCoordinates: address?.geoCoordinates ?? '',
      postalCode: address?.postalCode ?? '',
      userName: fullName(user),
      userDateOfBirth: user?.birthDate ?? '',
      userGender: user?.gender ?? '',
    };
  }
  // The const assertion keeps the hook's name as a literal type instead of a plain string.
  return { hook: 'useAlsoViewedRecommender', request } as const;
}

/**
 * Uses the same panel and title height as the finished shelf, so less moves on the screen when the
 * products arrive.
 */
const Waiting = () => (
  <View style={styles.shelf}>
    <View style={styles.panel}>
      <View style={styles.titles} />
      <ShelfPlaceholder />
    </View>
  </View>
);

const styles = StyleSheet.create({
  shelf: { width: '100%', paddingVertical: 10 },
  panel: {
    marginHorizontal: 8,
    borderRadius: corners.sheet,
    overflow: 'hidden',
    // The title can be read over any picture.
    backgroundColor: '#FFFFFFD9',
  },
  cards: { backgroundColor: colours.ground },
  /** A title of one line and a subtitle. */
  titles: { minHeight: 60 },
  withoutSubtitle: { marginBottom: 10 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { readShopper } from '@/state/recommendations/readShopper';
import { logBannerView } from '@/store/components/common/Banners/logBannerEvent';
import { InView } from '@/store/components/common/InView/InView';
import { LeaveUnseen } from '@/store/components/common/InView/LeaveUnseen';
import { WhenNear } from '@/store/components/common/InView/WhenNear';
import { Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { ShelfCards } from './ShelfCards';
import { ShelfNotice } from './ShelfNotice';
import { ShelfPlaceholder } from './ShelfPlaceholder';
import { useRecommendations } from './useRecommendations';

export interface RelatedShelfProps {
  /** The product's first SKU. */
  itemId: string;
  /** The paths of its categories. */
  categories: string[];
  /** The name of the page's sheet. */
  style: string;
}

interface RelatedProps extends RelatedShelfProps {
  /** The screen's hook that recommends. */
  hook: 'useAlsoViewedUpsell' | 'useCrossellingProducts';
  /** The service's own words unless it is given. */
  title?: string;
  /** What the content team says of the shelf, as far as it does. */
  settings: {
    showTitle?: boolean;
    showSubTitle?: boolean;
    subTitleText?: string;
    analyticsTag?: string;
    isActiveShowAnalytics?: boolean;
  };
  /** What the shelf is reported as unless the content team says otherwise. */
  tag: string;
}

/** Products that the service recommends to who looks at another one. */
export function RelatedShelf(props: RelatedProps) {
  if (!props.itemId) return null;
  return (
    <WhenNear key={props.itemId} placeholder={<Waiting {...props} />}>
      <Related {...props} />
    </WhenNear>
  );
}

function Related(props: RelatedProps) {
  const { itemId, categories, hook, title, settings, tag } = props;
  const { StateMachine } = useCommons();
  const request = () => {
    const { user, address } = readShopper(StateMachine);
    return {
      userId: user?.id ?? '',
      itemId,
      ...levelsOf(categories),
      postalCode: address?.postalCode ?? '',
      geoCoordinates: address?.geoCoordinates ?? '',
    };
  };
  const { shelf, retry, renew } = useRecommendations({ hook, request });

  if (!shelf) return <Waiting {...props} />;
  if (shelf.products.length === 0) {
    if (shelf.hasFailed) {
      return (
        <Untitled {...props}>
          <ShelfNotice text="No pudimos cargar productos parecidos." retry={retry} />
        </Untitled>
      );
    }
    return (
      <LeaveUnseen>
        <Waiting {...props} />
      </LeaveUnseen>
    );
  }
  const { isActiveShowAnalytics = true } = settings;
  const analyticsTag = settings.analyticsTag || tag;
  return (
    <InView onView={() => isActiveShowAnalytics && logBannerView(analyticsTag)}>
      <Titled {...props} title={title ?? shelf.title}>
        <ShelfCards
          products={shelf.products}
          renew={renew}
          style="related-products"
          isActiveShowAnalytics={isActiveShowAnalytics}
          analyticsTagAdd={analyticsTag}
        />
      </Titled>
    </InView>
  );
}

const notAvailable = 'Not Available';

/** Cards begin with the path of the deepest category, and loaded products with the department. */
function levelsOf(categories: string[]) {
  const paths = categories.map((path) => path.split('/').filter(Boolean));
  const [deepest = []] = paths.sort((one, other) => other.length - one.length);
  const [category_l1 = notAvailable, category_l2 = notAvailable, category_l3 = notAvailable] =
    deepest;
  return { category_l1, category_l2, category_l3 };
}

const blank = '\u00a0';

interface TitledProps extends RelatedProps {
  children: ReactNode;
}

function Titled({ style, title, settings, children }: TitledProps) {
  const sheet = useStyles(style);
  const { showTitle, showSubTitle, subTitleText } = settings;
  return (
    <>
      <View style={[sheet.containerTitleSubTitle, styles.titles]} aria-hidden={title === blank}>
        {showTitle && title ? (
          <Text style={sheet.textTitleAlsoViewed} accessibilityRole="header">
            {title}
          </Text>
        ) : null}
        {showSubTitle && subTitleText ? (
          <Text style={sheet.textSubTitleAlsoViewed}>{subTitleText}</Text>
        ) : null}
      </View>
      <View style={[sheet.divider, styles.divider]} />
      <View style={styles.cards}>{children}</View>
    </>
  );
}

/** As high as with its titles, so that nothing moves when they come. */
const Untitled = ({ settings, ...props }: TitledProps) => (
  <Titled {...props} title={blank} settings={{ ...settings, subTitleText: blank }} />
);

const Waiting = (props: RelatedProps) => (
  <Untitled {...props}>
    <ShelfPlaceholder colour={colours.ground} />
  </Untitled>
);

/** The page's texts stand this far from its edges; the sheet has another distance for each piece of a shelf. */
const side = 16;

const styles = StyleSheet.create({
  titles: { marginHorizontal: side },
  divider: { width: 'auto', alignSelf: 'stretch', marginLeft: side, marginRight: side },
  /** Shelves begin 18 from the edge. */
  cards: { marginLeft: side - 18 },
});

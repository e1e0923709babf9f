/*
 * Draws the head of a showcase shelf: its titles, and the link to its whole list. Both parts take
 * the same sheet and showcase props, and leave out what has no text. A press on the link opens the
 * list first and then reports the click.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { isCollection, titledLink } from '@/framework/links/listLink';
import { clickOn, logBannerEvent } from '@/store/components/common/Banners/logBannerEvent';
import { useOpenBanner } from '@/store/components/common/Banners/useOpenBanner';
import { Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import type { ShowcaseProps } from './types';

interface PartProps {
  sheet: Sheet;
  props: ShowcaseProps;
}

/** Up to here the longest words fit on a small phone. */
const largest = 1.25;

/**
 * The title grows with the phone's font setting up to the limit: at a setting of 2, a size of 16
 * becomes 20, not 32. The description has no such limit.
 */
export const ShelfTitles = ({ sheet, props: { text, description, isMostPopular } }: PartProps) => (
  <View style={styles.titles}>
    {text ? (
      <Text
        style={sheet.text}
        accessibilityRole="header"
        numberOfLines={isMostPopular ? 1 : undefined}
        maxFontSizeMultiplier={largest}
      >
        {text}
      </Text>
    ) : null}
    {description ? <Text style={sheet.textDescription}>{description}</Text> : null}
  </View>
);

/** Opens the list that the shelf begins. */
export function SeeAll({ sheet, props }: PartProps) {
  const { text = '', textLink, redirecTo, analyticsTag } = props;
  // Has to stand above the early return, since React needs the same hooks at each render.
  const openList = useOpenBanner(titledLink);
  if (!textLink) return null;

  const open = () => {
    openList(redirecTo, text);
    // A collection is reported together with the shelf's title, as 'target,title'; other targets
    // are reported as they are.
    const target = isCollection(redirecTo) ? `${redirecTo},${text}` : redirecTo;
    logBannerEvent(analyticsTag, 'click', clickOn(target), {
      failed: 'Error registrando evento de CLICK Ver mas:',
    });
  };
  return (
    <TouchableOpacity
      style={styles.link}
      accessibilityRole="link"
      accessibilityLabel={text ? `${textLink}, ${text}` : textLink}
      onPress={open}
    >
      <Text style={sheet.link?.text} maxFontSizeMultiplier={largest}>
        {textLink}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  titles: { flexGrow: 1, flexShrink: 1 },
  link: { minHeight: touchSize, justifyContent: 'center', paddingLeft: 12 },
});

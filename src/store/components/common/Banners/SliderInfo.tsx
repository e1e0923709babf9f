import { TouchableOpacity, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { touchSize } from '@/theme/looks';

import { Text } from '../primitives';
import { clickOn, logBannerEvent } from './logBannerEvent';
import { useOpenBanner } from './useOpenBanner';

interface SliderInfoNode extends BlockNode {
  style?: string;
  props?: {
    title?: string;
    description?: string;
    linkText?: string;
    /** As in "plp-search/supermercado". */
    link?: string;
    separator?: boolean;
    analyticsTag?: string;
  };
}

/** The title of a section, with a link to all of it. */
export function SliderInfo({ style, props = {} }: SliderInfoNode) {
  const { title, description, linkText, link, separator, analyticsTag } = props;
  const sheet = useStyles(style);
  const openBanner = useOpenBanner();
  if (!title) return null;

  const open = () => {
    openBanner(link, title);
    logBannerEvent(analyticsTag, 'click', clickOn(link), {
      sent: 'Evento de CLICK Ver mas registrado:',
      failed: 'Error registrando evento de CLICK Ver mas:',
    });
  };
  return (
    <>
      <View style={sheet.containerText}>
        <View style={styles.titles}>
          <Text style={sheet.text} accessibilityRole="header">
            {title}
          </Text>
          {description ? <Text style={sheet.textDescription}>{description}</Text> : null}
        </View>
        {linkText ? (
          <TouchableOpacity
            style={styles.link}
            accessibilityRole="link"
            accessibilityLabel={`${linkText}, ${title}`}
            onPress={open}
          >
            <Text style={sheet.link?.text}>{linkText}</Text>
          </TouchableOpacity>
        ) : null}
      </View>
      {separator ? <View style={sheet.separatorText} /> : null}
    </>
  );
}

const styles = {
  titles: { flexShrink: 1 },
  link: { minHeight: touchSize, justifyContent: 'center', paddingLeft: 12 },
} as const;

import { StyleSheet, TouchableOpacity } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { corners, texts } from '@/theme/looks';

import { InView } from '../InView/InView';
import { Image, Text } from '../primitives';
import { useOpenBanner } from './useOpenBanner';

interface InfoCardNode extends BlockNode {
  /** `redirecTo` is an app path, as in "/plp-search/supermercado". */
  props?: { text?: string; redirecTo?: string; image?: string; style?: string };
}

/** A picture with a caption that opens a screen. */
export function InfoCard({ props = {} }: InfoCardNode) {
  const { text, redirecTo = '', image, style } = props;
  const sheet = useStyles(style);
  const open = useOpenBanner(String);
  return (
    <InView
      style={[styles.container, sheet.container]}
      onView={() => logMarketingEvent('af_banner', { af_content_id: redirecTo, af_content: text })}
    >
      <TouchableOpacity
        style={[styles.link, sheet.link]}
        accessibilityRole="link"
        onPress={() => open(redirecTo)}
      >
        <Image
          src={image}
          width={158}
          height={200}
          keepsColours
          style={[styles.image, sheet.image]}
        />
        <Text style={[styles.text, sheet.text]}>{text}</Text>
      </TouchableOpacity>
    </InView>
  );
}

const styles = StyleSheet.create({
  container: { width: 158 },
  link: { gap: 8 },
  image: { borderRadius: corners.card },
  text: texts.body,
});

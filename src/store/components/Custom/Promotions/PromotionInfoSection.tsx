import { StyleSheet } from 'react-native';

import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { colours, texts } from '@/theme/looks';

interface PromotionInfoSectionProps {
  title: string;
  /** The text, a paragraph each. */
  content: string[];
}

/** How to redeem a promotion in one of the places where it holds. */
export const PromotionInfoSection = ({ title, content }: PromotionInfoSectionProps) => (
  <>
    <Text style={styles.title}>{title}</Text>
    {content.map((paragraph) => (
      <Text key={paragraph} style={styles.text}>
        {paragraph}
      </Text>
    ))}
    <DividerLine style="divider-modal-promo" />
  </>
);

const text = { ...texts.body, lineHeight: 20, color: colours.quiet };

const styles = StyleSheet.create({
  title: { ...text, fontFamily: theme.fonts.primary.extraBold },
  text,
});

import { StyleSheet, View } from 'react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { benefitWithHours, formatHours, hoursOn } from '@/state/store/openingHours';
import { Image, Text } from '@/store/components/common/primitives';

/** What the express store promises: how soon, until when, and how to pay. */
export function BenefitsPDP({ style }: { style: Sheet }) {
  const benefits = useCmsConfigStore(({ context }) => context?.pdpBenefits) ?? [];
  const today = hoursOn(new Date());
  const place = benefits.indexOf(benefitWithHours(benefits)!);
  return (
    <View style={[style.containerBenefits, styles.apart]}>
      {benefits.map(({ image, img, text, textTitle }, index) => (
        <View key={[img, text, textTitle].join('-')} style={style.containerBenefit}>
          <Image src={image ?? img} width={50} height={50} />
          <View style={style.containerTextBenefits}>
            <Text style={style.textBenefitOne} maxFontSizeMultiplier={1.2}>
              {text}
            </Text>
            <Text style={style.textBenefitTwo} maxFontSizeMultiplier={1.2}>
              {index === place && today ? formatHours(today) : textTitle}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/** As far from what stands above and below it as the page's other parts. */
const styles = StyleSheet.create({ apart: { marginTop: 12, marginBottom: 12 } });

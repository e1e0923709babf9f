import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { icons } from '@/store/components/common/Icons/icons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Link, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

const benefits = [
  { Icon: icons.AccumulatedPoints, text: 'Acumulas 1 punto por cada $100 en compras' },
  { Icon: icons.CashIcon, text: 'Pagas con tus puntos parte de tus compras' },
  { Icon: icons.Offers, text: 'Tienes precios y cupones solo para miembros' },
  { Icon: icons.MyBenefitsQP, text: 'Participas en eventos y sorteos' },
];

interface BenefitsProps {
  title: string;
  /** What leads into the programme. */
  children: ReactNode;
}

/** Tells who isn't a member of the loyalty programme what it gives. */
export function Benefits({ title, children }: BenefitsProps) {
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <Text style={styles.lead}>Con Puntos Norvanta cada compra suma:</Text>
        {benefits.map(({ Icon, text }) => (
          <View key={text} style={styles.benefit}>
            <View style={styles.disc}>
              <Icon width={24} height={24} color={colours.choice} />
            </View>
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
        <Link href="/know-more-qp" style={{ container: styles.more }}>
          <Text style={styles.moreText}>Conoce los beneficios</Text>
        </Link>
      </ScrollView>
      <FootRoom style={styles.foot}>{children}</FootRoom>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  title: { ...texts.screenTitle, textAlign: 'center' },
  lead: { ...texts.body, textAlign: 'center', color: colours.quiet },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colours.grouped,
  },
  text: { ...texts.body, flex: 1, lineHeight: 20 },
  more: { alignSelf: 'center', justifyContent: 'center', minHeight: touchSize },
  moreText: { ...texts.strong, color: colours.choice },
  foot: { gap: 4, paddingVertical: 12, paddingHorizontal: 16 },
});

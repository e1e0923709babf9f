import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { outOfReach } from '@/device/modal/Coverable';
import { linkTo } from '@/framework/navigation/linkTo';
import { useReading } from '@/framework/requests/useReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { readPromotionProducts } from '@/state/promotions/employeePromotions';
import { inShops, online, type Promotion } from '@/state/promotions/Promotion';
import { promotionPath } from '@/state/promotions/promotionPath';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { icons } from '@/store/components/common/Icons/icons';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { InSheet } from '@/store/components/common/Notice/NoticeModal';
import { TermsNotice } from '@/store/components/common/Notice/TermsNotice';
import { Button, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import {
  colours,
  cornerButton,
  mainButton,
  mainButtonText,
  sheetPanel,
  texts,
  touchSize,
} from '@/theme/looks';

import type { PromotionFamily } from './families';
import { ProductsPromotions } from './ProductsPromotions';
import { PromotionInfoSection } from './PromotionInfoSection';

interface MyPromosActionSheetProps {
  promotion: Promotion;
  family: PromotionFamily;
  showActionSheet: boolean;
  setShowActionSheet: (isShown: boolean) => void;
}

const onlineSteps = [
  '1. Da clic en Agregar productos al carrito.',
  '2. Recuerda seguir las condiciones de la promoción.',
  '3. Al momento del pago podrás visualizar tu descuento.',
];

/** Tells how a promotion is redeemed, and leads to what it is for. */
export function MyPromosActionSheet(props: MyPromosActionSheetProps) {
  const { promotion, family, showActionSheet, setShowActionSheet } = props;
  const { id, titulo, canales, termino, productos } = promotion;
  const { hooks } = useExtension();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [hasTerms, setHasTerms] = useState(false);
  const {
    reading,
    answer: products = productos,
    readAgain,
  } = useReading(() => readPromotionProducts(hooks, id), showActionSheet && !productos);
  const isInShops = canales.includes(inShops);
  const isOnline = canales.includes(online);
  const path = products && promotionPath(products, titulo);
  const terms = typeof termino === 'string' ? termino : '';
  const termsNotice = family.terms(terms);
  const close = () => setShowActionSheet(false);
  const closeTerms = () => setHasTerms(false);

  return (
    <SheetGround
      isOpen={showActionSheet}
      title={family.sheetTitle}
      animationType="slide"
      style={styles.ground}
      // The way back closes the terms if a press beside them does so too, and never the sheet.
      onBack={hasTerms && termsNotice.closesOutside !== false ? closeTerms : undefined}
    >
      <View
        style={[styles.panel, { maxHeight: height * 0.9, paddingBottom: 16 + bottom }]}
        {...(hasTerms && outOfReach)}
      >
        <Button style={styles.exit} accessibilityLabel="Cerrar" onPress={close}>
          <icons.ExitIcon width={14} height={14} />
        </Button>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <Text style={styles.title} accessibilityRole="header">
            {family.sheetTitle}
          </Text>
          <Text style={styles.text}>
            Sigue las instrucciones paso a paso y lee los términos y condiciones
          </Text>
          <DividerLine style="divider-modal-promo" />
          <Text style={styles.heading}>Productos de tu promoción</Text>
          {products || reading !== 'failed' ? (
            <ProductsPromotions productsData={products} />
          ) : (
            <RetryNote text="No pudimos cargarlos." retry={readAgain} />
          )}
          <DividerLine style="divider-modal-promo" />
          {isInShops && (
            <PromotionInfoSection
              title="¿Cómo redimir mi promoción en tienda física?"
              content={[family.inShops]}
            />
          )}
          {isOnline && (
            <PromotionInfoSection
              title="¿Cómo redimir mi promoción en Web y App?"
              content={onlineSteps}
            />
          )}
          <TermsAndConditionsLink onPress={() => setHasTerms(true)} />
        </ScrollView>
        <ActionButton
          style={isInShops && !isOnline && styles.inShops}
          text={path ? 'Ver Productos de la promoción' : 'Entendido'}
          isLoading={!products && reading === 'running'}
          onPress={() => {
            close();
            if (path) linkTo(path);
          }}
        />
      </View>
      <InSheet value>
        <TermsNotice {...termsNotice} isShown={hasTerms} text={terms} onClose={closeTerms} />
      </InSheet>
    </SheetGround>
  );
}

const TermsAndConditionsLink = ({ onPress }: { onPress: () => void }) => (
  <Button style={styles.terms} onPress={onPress}>
    <Text style={styles.heading}>Términos y condiciones</Text>
    <icons.ChevronRightProfile />
  </Button>
);

interface ActionButtonProps extends ComponentProps<typeof Button> {
  text: string;
}

const ActionButton = ({ text, style, ...button }: ActionButtonProps) => (
  <Button {...button} style={[styles.action, style]}>
    <Text style={mainButtonText}>{text}</Text>
  </Button>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: 'rgba(0,0,0,0.3)' },
  panel: { ...sheetPanel, paddingTop: 4 },
  exit: { ...cornerButton, marginRight: 4 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 16 },
  title: { ...texts.screenTitle, paddingBottom: 4 },
  text: { ...texts.body, lineHeight: 20, color: colours.quiet },
  heading: { ...texts.strong, lineHeight: 20 },
  terms: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: touchSize,
  },
  action: { ...mainButton, minHeight: 46, margin: 16, marginBottom: 0, backgroundColor: '#e60000' },
  inShops: { backgroundColor: colours.choice },
});

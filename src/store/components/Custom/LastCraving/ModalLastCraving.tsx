import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { tell } from '@/framework/toasts/topToasts';
import { isMissingGoods } from '@/state/cart/lines/isMissingGoods';
import { useCartStore } from '@/state/cart/useCartStore';
import { needsAge } from '@/state/checkout/age/needsAge';
import { isCravingOffered } from '@/state/checkout/lastCraving/useLastCraving';
import { usePreparedCraving } from '@/state/checkout/lastCraving/usePreparedCraving';
import { openCheckout } from '@/state/checkout/openCheckout';
import type { CartRestrictions, LastCravingSettings } from '@/state/checkout/types';
import { logBannerEvent } from '@/store/components/common/Banners/logBannerEvent';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import { useBusy } from '@/store/components/common/useBusy';
import { colours } from '@/theme/looks';

import { shelfCardHeight } from '../ProductCard/shelfCardHeight';
import { ShelfCards } from '../ProductShowcase/ShelfCards';
import { ToolTipCheckout } from './ToolTipCheckout';

interface ModalLastCravingProps {
  /** Whoever opens it asks `hasLastCraving` first: with nothing to show the way leads straight to the checkout. */
  showModalLastCraving: boolean;
  setModalLastCraving: (isShown: boolean) => void;
  /** The summary's sheet. */
  style: string;
  modalLastCravingProps?: LastCravingSettings;
  restrictedMessages: CartRestrictions;
  /** The screen is busy with the cart. */
  loading: boolean;
}

/** A last look at products that go with the cart, before the customer pays. */
export function ModalLastCraving({ modalLastCravingProps, ...props }: ModalLastCravingProps) {
  if (!modalLastCravingProps || !isCravingOffered(modalLastCravingProps)) return null;
  return <LastCraving {...props} {...modalLastCravingProps} />;
}

type LastCravingProps = Omit<ModalLastCravingProps, 'modalLastCravingProps'> & LastCravingSettings;

function LastCraving(props: LastCravingProps) {
  const { showModalLastCraving: isShown, setModalLastCraving, loading, titleText } = props;
  const { restrictedMessages } = props;
  const sheet = useStyles(props.style);
  const { top, bottom } = SafeAreaService.getInsets();
  const { products: found, isLoading } = usePreparedCraving(isShown);
  const isForAdult = useCartStore(({ items }) => needsAge(items, restrictedMessages));
  // Goods for adults are offered only if the cart has some, for which the customer has confirmed their age. After this
  // offer nobody is asked for it.
  const products = isForAdult
    ? found
    : found.filter((product) => !needsAge([product], restrictedMessages));
  const cannotBeDelivered = useCartStore(isMissingGoods);
  const [isLeaving, run] = useBusy();
  /** The sheet was opened while products were still being looked for, and none was found. */
  const isEmpty = isShown && !isLoading && products.length === 0;
  const isBusy = loading || isLeaving || isEmpty;
  /** Whether the customer is on the way to the checkout: closing the sheet ends that. */
  const isGoingOn = useRef(false);
  /** Whether the cart, which the sheet covers, has become another one since it was opened. */
  const hasChanged = useRef<() => boolean>(undefined);
  function close() {
    isGoingOn.current = false;
    setModalLastCraving(false);
  }

  useEffect(() => void logMarketingEvent('af_last_craving_view'), []);
  useEffect(() => {
    if (isShown) hasChanged.current = useCartStore.getState().watchForChange();
  }, [isShown]);

  /** Leads to the checkout, and closes the sheet. If the cart can't be sold as it is, the screen behind says so. */
  async function leave() {
    isGoingOn.current = true;
    await openCheckout(() => isGoingOn.current, hasChanged.current);
    // Not if the customer has closed the sheet meanwhile: they may have opened it again.
    if (isGoingOn.current) close();
  }
  function goOn() {
    logBannerEvent(
      props.analyticsTagbuttonText,
      'click',
      {},
      { failed: 'Error registrando evento de CLICK BANNER:' },
    );
    run(leave);
  }

  const refuse = useEffectEvent(() => {
    close();
    tell('Algunos productos no estan disponibles', { type: 'success' });
  });
  useEffect(() => {
    if (isShown && cannotBeDelivered) refuse();
  }, [isShown, cannotBeDelivered]);

  const goPast = useEffectEvent(leave);
  useEffect(() => {
    if (isEmpty) goPast();
  }, [isEmpty]);

  const isDisabled = isBusy || cannotBeDelivered;
  return (
    <SheetGround isOpen={isShown} animationType="slide" title={titleText} onClose={close}>
      <View
        style={[sheet.craving, styles.withinScreen, { marginTop: top, paddingBottom: 16 + bottom }]}
      >
        <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
          <View style={sheet.cravingHeader}>
            <View style={sheet.cravingTitles}>
              {props.showTitleText && (
                <View style={sheet.cravingTitleRow}>
                  <Text style={sheet.cravingTitle} accessibilityRole="header">
                    {titleText}
                  </Text>
                  <ToolTipCheckout message="Este carrusel puede contener productos patrocinados" />
                </View>
              )}
              {props.showSubTitleText && (
                <Text style={sheet.cravingSubtitle}>{props.subTitleText}</Text>
              )}
            </View>
            <Button style={sheet.cravingClose} accessibilityLabel="Cerrar" onPress={close}>
              <icons.ExitLastCravingIcon />
            </Button>
          </View>
          <View style={[sheet.cravingProducts, { minHeight: shelfCardHeight }]}>
            {products.length > 0 ? (
              <ShelfCards
                products={products}
                style="home-product-list-slider"
                isLastCraving
                setModalLastCraving={setModalLastCraving}
              />
            ) : (
              <ActivityIndicator size={50} color={colours.choice} accessibilityLabel="Cargando" />
            )}
          </View>
        </ScrollView>
        <View style={sheet.cravingFooter}>
          <Button
            style={isDisabled ? sheet.cravingButtonDisabled : sheet.cravingButton}
            disabled={isDisabled}
            onPress={goOn}
          >
            <Text style={isDisabled ? sheet.cravingButtonTextDisabled : sheet.cravingButtonText}>
              {isBusy ? 'Cargando...' : props.buttonText}
            </Text>
          </Button>
        </View>
      </View>
      {/* The app's own toasts would lie beneath the sheet, such as those of products that are added here. */}
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </SheetGround>
  );
}

// With large letters the sheet would be higher than the screen: the button stays, and the rest scrolls.
const styles = StyleSheet.create({
  withinScreen: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
});

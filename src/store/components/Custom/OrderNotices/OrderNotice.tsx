import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { settings } from '@/device/settings';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { useIsScreenClear } from '@/framework/screens/ScreenCover';
import { useStyles } from '@/framework/styles/useStyles';
import { pictureLink } from '@/state/machines/cmsManager/content/pictureLink';
import { CloseDisc } from '@/store/components/common/Notice/CloseDisc';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Image, Text } from '@/store/components/common/primitives';
import { frameless } from '@/theme/looks';

/** The sheets of the notices, by the name that each store's notices have in the content team's configuration. */
export const sheetNames = {
  ordersStatuses: { Delivered: 'delivered-order-modal', Delayed: 'deleyed-order-modal' },
  orderStateCopyNorvanta: {
    Delivered: 'delivered-order-nrv-modal',
    Delayed: 'deleyed-order-nrv-modal',
  },
};

export type StoreNotices = keyof typeof sheetNames;

interface OrderNoticeProps {
  store: StoreNotices;
  about: 'Delivered' | 'Delayed';
  /** Is shown below the text, for customers who may be waiting for several orders. */
  orderId?: string;
  /** Whether a tap on the notice's texts closes it too. */
  closesAnywhere?: boolean;
  onClose: () => void;
  /** What is known of the order. */
  children?: ReactNode;
}

/**
 * A notice about an order, with the content team's texts. It shows as long as it is mounted and its screen is in front,
 * but waits until nothing else is open there.
 */
export function OrderNotice({ store, about, orderId, ...props }: OrderNoticeProps) {
  const { closesAnywhere, onClose, children } = props;
  const sheet = useStyles(sheetNames[store][about]);
  const texts = useCmsConfigStore(({ context }) => context?.[store]);
  const isSmall = useIsSmallScreen();
  // Several screens can have this notice mounted: only the one in front shows it.
  const isFocused = useIsFocused();
  const isClear = useIsScreenClear();
  const title = texts?.[`titleModal${about}`] ?? '';

  return (
    <NoticeModal
      isShown={isFocused && isClear}
      makesWay
      title={title}
      sheet={{ overlay: sheet.containerModal }}
      onClose={onClose}
    >
      {/* A screen reader begins with the news, which has two buttons of its own. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, frameless]}
        onPress={onClose}
      />
      <View style={sheet.contentModal}>
        <ScrollView bounces={false}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={closesAnywhere ? onClose : undefined}
          >
            <View style={sheet.containerImage}>
              <Image
                src={texts?.[`imageModal${about}`] || pictures[about]}
                style={sheet.deliveredImage ?? sheet.delayedImage}
              />
            </View>
            <View style={sheet.containerInfo}>
              <View style={sheet.containerTitleAndDescription}>
                <Text style={[sheet.textTitle, isSmall && small.title]} accessibilityRole="header">
                  {title}
                </Text>
                <Text style={[sheet.textDescription, isSmall && small.text]}>
                  {texts?.[`descriptionModal${about}`]}
                </Text>
                {orderId && (
                  <Text style={[sheet.textDescription, isSmall && small.text]}>
                    Pedido {orderId}
                  </Text>
                )}
              </View>
              {children}
              <View style={sheet.containerButton}>
                <Button
                  style={[sheet.containerTextButton, isSmall && small.button]}
                  onPress={onClose}
                >
                  <Text style={[sheet.textButton, isSmall && small.text]}>Continuar</Text>
                </Button>
              </View>
            </View>
          </Pressable>
        </ScrollView>
        <Button style={sheet.containerExitIcon} accessibilityLabel="Cerrar" onPress={onClose}>
          <CloseDisc />
        </Button>
      </View>
    </NoticeModal>
  );
}

/** The pictures of notices for which the content team has set none. */
const pictures = {
  Delivered: pictureLink('pedido-entregado', settings.NORVANTA_ASSET_HOST),
  Delayed: pictureLink('pedido-retrasado', settings.NORVANTA_ASSET_HOST),
};

export function useIsSmallScreen(): boolean {
  const { width, height } = useWindowDimensions();
  return height < 650 || width < 375;
}

export const small = StyleSheet.create({
  title: { fontSize: 12 },
  text: { fontSize: 10, lineHeight: 14 },
  button: { paddingVertical: 10, paddingHorizontal: 24 },
});

import { StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';
import { useCommons } from '@/framework/commerce/useCommons';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { BlockNode } from '@/framework/documents';
import { useStatusStrip } from '@/framework/screens/statusStrip';
import { useStyles } from '@/framework/styles/useStyles';
import { truncate } from '@/framework/utilities/truncate';
import { useCartStore } from '@/state/cart/useCartStore';
import { useIsExpress } from '@/state/store/useIsExpress';
import { StoreIcons } from '@/store/components/common/Icons/StoreIcons';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { HeaderPicture } from './HeaderPicture';
import type { HeaderProps } from './HeaderProps';
import { HeaderRight } from './HeaderRight';
import { titleList } from './headerTitle';
import { useBack } from './useBack';

interface HeaderNode extends BlockNode {
  props?: HeaderProps & BlockNode['props'];
}

/** The bar of a screen that isn't a home: where the customer is, the way back, and the cart. */
export function HeaderCustom({ props = {} }: HeaderNode) {
  const { subTitle, iconNameLeft, iconLeftLogicGoBack, colorIcon = '#fff' } = props;
  const sheet = useStyles(props.style);
  const isExpress = useIsExpress();
  const handleBack = useBack(props);
  const path = usePath(props.pathNewPDP);
  const { title, wholeTitle, isShort } = useTitle(props.headerTitle, path);
  const hasUnits = useCartStore((cart) => cart.getTotalQuantity() > 0);
  // Beside the subtotal a longer title has room only in smaller letters.
  const isTight = !!subTitle && !!props.iconCart && hasUnits && title.length > 16;

  const isProduct = !!path?.includes('product');
  const own = ownGround(props);
  const hasPicture =
    !!props.imageBackground || (!!sheet.containerHeader?.backgroundColor && !isProduct && !own);
  const ground = hasPicture
    ? [
        isExpress ? sheet.containerHeaderVrumo : sheet.containerHeader,
        props.heightHeader ? { height: props.heightHeader } : undefined,
      ]
    : [sheet.containerHeader, own];
  const bar = StyleSheet.flatten([styles.bar, ground]);
  useStatusStrip(bar.backgroundColor);
  return (
    <View style={bar}>
      {hasPicture && (
        <HeaderPicture src={props.imageBackground} style={sheet.borderBackgroundImage} />
      )}
      {iconNameLeft ? (
        <Button
          accessibilityLabel="Volver"
          style={[styles.back, sheet.containerBackButtom]}
          onPress={handleBack}
        >
          <StoreIcons props={{ name: iconNameLeft, color: colorIcon }} />
        </Button>
      ) : (
        <View style={styles.noBack} />
      )}
      <View
        style={[
          styles.titles,
          sheet.containerTitles,
          { width: isShort ? '30%' : '50%', marginLeft: iconLeftLogicGoBack ? 0 : 24 },
        ]}
      >
        <Text
          accessibilityRole="header"
          accessibilityLabel={wholeTitle}
          numberOfLines={subTitle ? 1 : 2}
          maxFontSizeMultiplier={1.2}
          style={[styles.title, sheet.textHeader, isTight && styles.tightTitle]}
        >
          {title}
        </Text>
        {subTitle ? (
          <Text
            numberOfLines={2}
            maxFontSizeMultiplier={1.2}
            style={[styles.subTitle, sheet.textSubTitle]}
          >
            {subTitle}
          </Text>
        ) : null}
      </View>
      <HeaderRight {...props} sheet={sheet} hasPicture={hasPicture} />
      {/* The screen before has the same buttons in these places: a second tap would go back once more. */}
      <LateTaps followsTap />
    </View>
  );
}

/** The colour that a document gives its screen's bar in the place of the store's. */
const ownGround = ({
  backgroundColorHeader: backgroundColor,
  justifyContentHeader: justifyContent,
}: HeaderProps) =>
  backgroundColor && justifyContent ? { backgroundColor, justifyContent } : undefined;

/** The address by which the screen was opened, when it was opened by one. */
function usePath(pathNewPDP?: string): string | undefined {
  const { Navigation } = useCommons();
  const isNewPage = useCmsConfigStore(({ context }) => context?.configPDP?.useNewPDP);
  return (isNewPage && pathNewPDP) || Navigation.route()?.path;
}

/** Beside a cart of six and more, the title of a product gets less room. */
function useTitle(headerTitle: string | undefined, path: string | undefined) {
  const route = useCommons().Navigation.route();
  const isFull = useCartStore((cart) => cart.getTotalQuantity() >= 6);
  const isShort = isFull && route?.name === 'product';
  const title = headerTitle ?? titleList(route?.params, path);
  // The dots never stand alone on the second line.
  const text = truncate(title, isShort ? 16 : 24)?.replace(/ (?=\.\.\.$)/, '\u00a0');
  return { title: text, wholeTitle: title, isShort };
}

const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    backgroundColor: colours.ground,
  },
  back: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  noBack: { width: 12 },
  // The titles get all the room that the icons leave.
  titles: { flexGrow: 1, flexShrink: 1 },
  title: texts.screenTitle,
  tightTitle: { fontSize: texts.body.fontSize },
  subTitle: texts.secondary,
});

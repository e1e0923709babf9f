/*
 * Chooses what stands at the right end of a header from the flags in its props, and hands the same
 * props on to the one part it chose. The parts take the looks of their containers from the sheet
 * that the header has already resolved. Two of them also ask which store is active, since the
 * subtotal's setting and the looks of an emptying button depend on it.
 */
import { StyleSheet, View } from 'react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { useIsExpress } from '@/state/store/useIsExpress';
import { StoreIcons } from '@/store/components/common/Icons/StoreIcons';
import { Button } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import { RemoveButtonProducts } from './RemoveButtonProducts';
import { CartBadge } from './CartBadge';
import type { HeaderProps } from './HeaderProps';
import { SubTotalInCart } from './SubTotalInCart';

interface HeaderRightProps extends HeaderProps {
  sheet: Sheet;
  hasPicture: boolean;
}

/** The cart, or else a button of the screen's own. */
export function HeaderRight(props: HeaderRightProps) {
  if (props.iconCart) return <CartGroup {...props} />;
  // The order of these checks decides: iconCart wins over both others, and this pair must be
  // caught before the next line, which would otherwise draw the delete button.
  if (props.iconDelete && props.iconRight) return null;
  if (props.iconDelete) return <DeleteButton {...props} />;
  return props.iconRight ? <OwnButton {...props} /> : null;
}

function CartGroup({ sheet, style, hasPicture }: HeaderRightProps) {
  const isExpress = useIsExpress();
  // Without a context or this setting the result is undefined, and the subtotal stays away.
  const showsSubtotal = useCmsConfigStore(
    ({ context }) =>
      context?.configHeaderSubtotal?.[isExpress ? 'showSubTotalVrumo' : 'showSubTotalNorvanta'],
  );
  return (
    <View style={[styles.group, sheet.containerRightButtom]}>
      {showsSubtotal && <SubTotalInCart isPDP={!hasPicture} isHome={false} />}
      <CartBadge style={style} />
    </View>
  );
}

const DeleteButton = ({ sheet, colorIcon }: HeaderRightProps) => (
  <View style={[styles.button, sheet.containerIconDelete]}>
    <RemoveButtonProducts componentName="clear-cart" props={{ icon: 'Delete', color: colorIcon }} />
  </View>
);

/** What a screen reader says for an icon. */
const names: Record<string, string> = { Delete: 'Vaciar carrito' };

function OwnButton(props: HeaderRightProps) {
  const { sheet, iconRight = '', colorIcon, isEmpty, hasPicture, logicIconRight } = props;
  const isExpress = useIsExpress() && hasPicture;
  // In the express store the button stays when there is nothing to empty.
  const isDisabled = isExpress && isEmpty === true;
  // In the express store with hasPicture, isEmpty has three outcomes: true gives the disabled
  // look, false the available one, and undefined, from a screen that doesn't say, the plain one.
  // Elsewhere the plain one applies whatever isEmpty is.
  const container = isDisabled
    ? sheet.containerIconRightVrumo
    : isExpress && isEmpty === false
      ? sheet.containerIconRightVrumoAvailable
      : sheet.containerIconRight;
  return (
    <Button
      accessibilityLabel={names[iconRight] ?? iconRight}
      disabled={isDisabled}
      style={[styles.button, container]}
      onPress={logicIconRight}
    >
      <StoreIcons props={{ name: iconRight, color: isDisabled ? '#001F50' : colorIcon }} />
    </Button>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center' },
  button: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});

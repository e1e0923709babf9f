import { checkOpen } from './checkOpen';
import { canFollow, findTarget, ofSystem, type Target } from './target';
import type { OpenRule, OpenType, PopUpButton, PopUpImage, PopUpKind } from './types';

interface Words {
  text?: string;
  color?: string;
}

/** What documents say of a pop-up that is an update first and then a promotion. */
export interface CombinedProps {
  openWithUpdate?: OpenRule;
  typeOpenUpdate?: OpenType;
  titleUpdate?: Words;
  descriptionUpdate?: Words;
  buttonUpdate?: PopUpButton;
  imageBackgroundUpdate?: PopUpImage;
  iconUpdate?: { name?: string };
  enableCloseUpdate?: boolean;

  openWithPromo?: OpenRule;
  typeOpenPromo?: OpenType;
  buttonPromo?: PopUpButton;
  imageBackgroundPromo?: PopUpImage;
  iconPromo?: { name?: string };
  enableClosePromo?: boolean;
  /** The promotion may show in the express store too. */
  showVrumoPromo?: boolean;
}

/** What the update and the promotion have in common. */
export interface Part {
  kind: PopUpKind;
  openWith?: OpenRule;
  typeOpen?: OpenType;
  title?: Words;
  description?: Words;
  picture?: PopUpImage;
  iconName?: string;
  isClosable: boolean;
  target?: Target;
  /** What its button says. A picture with a button isn't pressed itself. */
  label: string;
}

const labelOf = (button?: PopUpButton): string =>
  String(button?.text ?? '').trim() && (ofSystem(button, 'text') || button!.text!);

export const updateOf = (props: CombinedProps): Part => ({
  kind: 'update',
  openWith: props.openWithUpdate,
  typeOpen: props.typeOpenUpdate,
  title: props.titleUpdate,
  description: props.descriptionUpdate,
  picture: props.imageBackgroundUpdate,
  iconName: props.iconUpdate?.name,
  isClosable: !!props.enableCloseUpdate,
  // An update's link is a whole path: any type only says that it leads to a page of the app.
  target: findTarget(ofSystem(props.buttonUpdate, 'link'), props.buttonUpdate?.typeLink && 'page'),
  label: labelOf(props.buttonUpdate),
});

export const promotionOf = (props: CombinedProps): Part => ({
  kind: 'promotional',
  openWith: props.openWithPromo,
  typeOpen: props.typeOpenPromo,
  picture: props.imageBackgroundPromo,
  iconName: props.iconPromo?.name,
  isClosable: !!props.enableClosePromo,
  target: findTarget(String(props.buttonPromo?.link || ''), props.buttonPromo?.typeLink),
  label: labelOf(props.buttonPromo),
});

/**
 * Whether a part may open: its rule allows it, and the customer can leave it again. Only an update draws its button;
 * nodes within the part may have one of their own.
 */
export function mayOpen(
  { openWith, typeOpen, ...part }: Part,
  hasRoute: (path: string) => boolean,
  hasNodes: boolean,
): boolean {
  const canBePressed = part.label ? part.kind === 'update' : !!part.picture?.url;
  return (
    checkOpen(openWith, typeOpen) &&
    (part.isClosable || hasNodes || (canBePressed && canFollow(part.target, hasRoute)))
  );
}

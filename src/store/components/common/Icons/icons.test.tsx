/*
 * Checks that the set of icons is complete and how icons treat the props of their callers. Each
 * case renders an icon and reads the props that reach the svg root or its last path, so it tests
 * what is passed on and not how it looks.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { Path, Svg } from '@/device/svg';
import type { IconProps } from '@/framework/documents';

import { icons } from './icons';

/** Documents that the platform serves name them; one that goes missing leaves a hole on a screen. */
const names = `
  AccountIcon AccumulatedPoints AddIcon AddOffering AlternativeBagIcon AmexIcon ArrowBack ArrowDown
  ArrowDownAddress ArrowSendIcon BackIcon BackIconLeft BadBwIcon BadIcon BagIcon BookMarksIcon BookTextIcon
  BrokenHeartIcon CalendarIcon CardIcon CardPaymentIcon Cart CartEmpty CartIcon CashIcon CategoriesIcon
  ChatActiveOrder CheckBoxIcon ChevronDownProfile ChevronDownProfileDisabled ChevronRightProfile
  ChevronRightProfileDisabled ChevronUpProfile CloseIcon CloseModal ConfirmedOrderIcon CustomerServiceIcon
  Decrement Delete DeleteAddress DeliveryIcon DisabledCartIcon EmailIcon EmptyListIcon EmptyRaffleIcon
  ErrorIcon ExitIcon ExitIconAddress ExitLastCravingIcon ExpiringPoints Eye EyeCancelled FavoriteCart Flag
  GoodBwIcon GoodIcon Gps Heart HeartWishlist HomeIcon HomeIconAddress IconAdd IconAppUpdate IconArrowRight
  IconArrowRightWhite IconCheck IconCheckAddress IconClip IconDrawerEditAddress IconEdit IconError
  IconNorvanta IconNorvantaUncovered Increment InfoDeleteIcon LegalInfoIcon LightBulb ListIcon LockIcon
  LogOutIcon Logo MapPinVariant Menu MyBenefitsQP MyBenefitsQPDisabled MyProfileIcon MyProfileQR
  MyProfileQRDisabled NeutralBwIcon NeutralIcon Offers OnTheWayStatusIcon OrderIcon OrderTab OrdersIcon Pencil
  PinMap PreparationStatusIcon ProfileIcon PseIcon QuestionIcon RadioSelectIcon RefreshIcon SearchIcon
  ShareIcon ShopIcon TCN ToolTipCheckoutIcon TrashIcon TruckIcon TutorialIcon VeryBadBwIcon VeryBadIcon
  VeryGoodBwIcon VeryGoodIcon Warning
`;

type Name = keyof typeof icons;

/**
 * The query throws unless exactly one svg is rendered, so a test can render one icon at a time.
 */
const root = () => screen.UNSAFE_getByType(Svg).props;
/**
 * Takes the last path, the one painted on top when an icon has several.
 */
const shape = () => screen.UNSAFE_getAllByType(Path).at(-1)!.props;

it('holds every icon that documents name, and no other', () => {
  // Sorting makes the order irrelevant, but a name listed twice still fails, since an object has
  // each key once. The trim keeps empty strings out of the split list.
  expect(Object.keys(icons).sort()).toEqual(names.trim().split(/\s+/).sort());
});

// An explicit undefined must not wipe out an icon's own width, as a plain spread of the props
// would. ArrowDown has no viewBox, so a larger width only widens its box, while Delete at 28.828,
// twice its 14.414, is drawn twice as large.
it.each<[string, Name, object, object]>([
  ['its own size and colour', 'CloseIcon', {}, { width: 11, height: 11, fill: '#bfbfbf' }],
  ['its own where a caller has none', 'CloseIcon', { width: undefined }, { width: 11 }],
  ["its caller's", 'CloseIcon', { width: 20, stroke: '#fff' }, { width: 20, stroke: '#fff' }],
  ['a drawing that keeps its size', 'ArrowDown', { width: 22 }, { width: 22, viewBox: undefined }],
  [
    'a drawing that grows',
    'Delete',
    { width: 28.828 },
    { width: 28.828, viewBox: '0 0 14.414 16.2' },
  ],
])('takes %s: %s with %j', (_, name, props, expected) => {
  const Icon = icons[name];
  render(<Icon {...props} />);
  const given = root();
  // Compares only the expected keys and reads each one from the root, so an expected undefined
  // fails if the root does have a viewBox.
  expect(Object.fromEntries(Object.keys(expected).map((key) => [key, given[key]]))).toEqual(
    expected,
  );
});

it('takes nothing from callers of IconAdd', () => {
  // The wider type is needed because IconAdd declares no props, and passing some to it directly
  // would not compile.
  const IconAdd: ComponentType<IconProps> = icons.IconAdd;
  render(<IconAdd width={10} fill="red" style={{ margin: 4 }} />);
  expect(root()).toMatchObject({ width: 43, height: 43, fill: 'none' });
  expect(root().style).toBeUndefined();
});

it('takes only size and colour for OrdersIcon, and keeps its distance from the label', () => {
  // The height is left out on purpose: the expected 22 is the icon's own. The red fill and the
  // margin must not arrive.
  render(<icons.OrdersIcon width={25} color="#005CA9" fill="red" style={{ margin: 4 }} />);
  expect(root()).toMatchObject({ width: 25, height: 22, fill: 'none' });
  expect(shape().stroke).toBe('#005CA9');
  expect(screen.UNSAFE_getByType(View).props.style).toEqual({ marginBottom: 8 });
});

it.each<Name>(['Decrement', 'Heart', 'Increment', 'Offers', 'ProfileIcon'])(
  'shows nothing of %s without a colour',
  (name) => {
    const Icon = icons[name];
    render(<Icon />);
    // With no fill and no stroke on the root, a path that sets neither has nothing to inherit and
    // stays invisible.
    expect([root().fill, root().stroke, shape().stroke]).toEqual(['none', undefined, undefined]);
    // Both values give the same result: undefined inherits none from the root.
    expect([undefined, 'none']).toContain(shape().fill);
  },
);

/*
 * Style sheets for the header of the home screen, in a default and a vrumo version, and for the
 * bar that switches between the stores. The default sheet is written out in full as `header`, and
 * the vrumo sheet is built from its entries, so a change to a shared entry shows in both. Entries
 * whose names end in `Color` carry a single colour and count on being laid over a complete entry,
 * which supplies the size and layout.
 */
import { absolute, centred, row, spacedRow } from './shared';

/**
 * The common frame of the store logos. Its radius of 30 is more than half the height of 45, so the
 * ends are fully round. The border lies inside the height: 45 less 5 above and 5 below leaves 35
 * for the logo. The border colour here is the resting one, which `logoNorvantaContainerColor` and
 * `logoVrumoContainerColor` replace when laid over it.
 */
const storeButton = {
  ...centred,
  height: 45,
  borderColor: '{palette.gray.E500}',
  borderWidth: 5,
  borderRadius: 30,
};

/**
 * Two logos of 49% take 98% of their row: in a row 360 wide with 20 of padding on either side, 320
 * remain, each logo gets 156.8 and 6.4 stay free between them. The badge of the cart hangs 5 over
 * the upper right corner through its negative offsets. In `textAddress` the specific `marginLeft`
 * wins over `marginHorizontal`, so laying `textAddressWithMargin` over it gives 5 on the left and
 * keeps 10 on the right; a new `marginHorizontal` alone would not move the left side.
 */
const header = {
  container: {
    ...spacedRow,
    backgroundColor: '#E30613',
    paddingHorizontal: 10,
    height: 70,
    width: '100%',
  },
  // In the express store this and `containerHeaderAddressVrumoColor` are laid over their namesakes.
  containerVrumoColor: { backgroundColor: '#005CA9' },
  containerLogo: { ...centred, ...row, width: 90 },
  containerIcons: {
    ...row,
    width: '80%',
    height: '100%',
    justifyContent: 'flex-start',
    alignItems: 'center',
  },
  smallContainerIcons: {
    ...row,
    width: 250,
    height: '100%',
    justifyContent: 'flex-start',
    alignItems: 'center',
    marginBottom: 10,
  },
  containerCart: { backgroundColor: '{palette.textPrimary.blue}', padding: 7, borderRadius: 100 },
  containerCartBadge: {
    ...centred,
    ...absolute,
    backgroundColor: '{palette.primary.button}',
    borderRadius: 50,
    width: 20,
    height: 20,
    top: -5,
    right: -5,
  },
  cartBadgeCount: {
    color: '{palette.textSecondary.light}',
    fontSize: '{fontSize[2]}',
    alignSelf: 'center',
  },
  cartBadgeCountNinetyNine: {
    color: '{palette.textSecondary.light}',
    fontSize: '{fontSize[1]}',
    alignSelf: 'center',
  },
  containerSearchInput: { backgroundColor: '{palette.primary.light}', paddingVertical: 10 },
  containerHeaderAddress: { ...centred, backgroundColor: '{palette.tertiary.button}', height: 46 },
  containerHeaderAddressVrumoColor: { backgroundColor: '{palette.gray.E600}' },
  buttonAddress: { ...row, alignItems: 'center' },
  textAddress: {
    fontFamily: 'Montserrat-SemiBold',
    fontSize: '{fontSize[2]}',
    color: '{palette.primary.light}',
    marginLeft: 10,
    maxWidth: 270,
    marginHorizontal: 10,
  },
  textAddressWithMargin: { marginLeft: 5 },
  textAddressBold: { fontFamily: '{fonts.primary.bold}' },
  containerShippingIcon: {
    backgroundColor: '{palette.tertiary.darkButton}',
    borderRadius: '{spacing[2]}',
  },
  containerRigthArrowIcon: { marginLeft: 10 },
  headerContainerVrumoGral: { ...spacedRow, height: 50, paddingHorizontal: 20, marginTop: 5 },
  headerContainerToolTip: { paddingHorizontal: 30, borderRadius: 16 },
  toolTipText: {
    color: '#FFF',
    fontSize: '{fontSize[5]}',
    fontWeight: 'bold',
    marginHorizontal: 30,
    textAlign: 'center',
  },
  headerConatinerVrumo: {
    ...spacedRow,
    backgroundColor: '{palette.tertiary.button}',
    width: '100%',
    height: 50,
    paddingHorizontal: 20,
    marginTop: 5,
  },
  headerConatinerVrumoColor: { backgroundColor: '{palette.primary.button}' },
  logoNorvantaContainer: { ...storeButton, width: '49%', backgroundColor: '{palette.gray.E400}' },
  logoNorvantaContainerColor: { borderColor: '{palette.gray.E600}' },
  logoVrumoContainer: {
    ...storeButton,
    ...row,
    width: '49%',
    backgroundColor: '{palette.gray.E700}',
  },
  logoVrumoContainerToolTip: {
    ...storeButton,
    ...row,
    width: '70%',
    backgroundColor: '{palette.gray.E700}',
  },
  logoVrumoContainerColor: { borderColor: '{palette.gray.E600}' },
  vrumoText: {
    fontSize: '{fontSize[1]}',
    fontFamily: '{fonts.primary.bold}',
    color: '{palette.textPrimary.dark}',
  },
  // Closer together, not smaller: the next size of the theme is too small to be read.
  vrumoTextScale: { letterSpacing: -0.2 },
  separatorVrumoText: {
    borderLeftWidth: 1,
    borderLeftColor: '{palette.primary.light}',
    height: 15,
    marginHorizontal: 5,
  },
};

/**
 * The vrumo sheet names its entries one by one instead of spreading `header`, so an entry added
 * there doesn't appear here until it is listed too. Just the backgrounds of the container, the
 * cart and its badge differ; they stand after the spread, since before it the default colour would
 * win. The red of `styles.toggle-buttons-stores` is a literal that repeats the one of
 * `header.container`, so the two have to be changed together.
 */
export const homeHeader = {
  'styles.header-default': header,
  'styles.header-default-vrumo': {
    container: { ...header.container, backgroundColor: '{palette.secondary.main}' },
    containerLogo: header.containerLogo,
    containerIcons: header.containerIcons,
    smallContainerIcons: header.smallContainerIcons,
    containerCart: { ...header.containerCart, backgroundColor: '{palette.secondary.blueDark}' },
    containerCartBadge: {
      ...header.containerCartBadge,
      backgroundColor: '{palette.secondary.blueDark}',
    },
    cartBadgeCount: header.cartBadgeCount,
    cartBadgeCountNinetyNine: header.cartBadgeCountNinetyNine,
    containerSearchInput: header.containerSearchInput,
    containerHeaderAddress: header.containerHeaderAddress,
    buttonAddress: header.buttonAddress,
    textAddress: header.textAddress,
    textAddressBold: header.textAddressBold,
    containerShippingIcon: header.containerShippingIcon,
    containerRigthArrowIcon: header.containerRigthArrowIcon,
  },

  'styles.toggle-buttons-stores': {
    gridItem: { height: 50, width: '100%', backgroundColor: '#E30613' },
  },
};

/*
 * Styles the address form and the lists of places that it opens. The boxes, inputs and error texts
 * are derived from the general form field, so the form follows changes made there and adds its own
 * spacing.
 */
import { colours, corners, mainButton, texts, touchSize } from '@/theme/looks';

import { fields } from './fields';
import { centred } from './shared';

/**
 * Read while the module loads, so the fields module must be ready by then; an import back from it
 * to here would break this. The field's placeholder style serves as the label above an input,
 * whereas addressFieldPlaceholder sets just a colour.
 */
const { inputContainer: box, input, placeholder: label, validation } = fields['styles.form-field'];
/**
 * Keeps the form and the department menu on the same side margin. The 16 below containerSelect is
 * a separate value: it equals textError's 15 of height plus 1 of margin, so both kinds of field
 * take equal room.
 */
const edge = 16;

/**
 * Lets a long place name shrink and wrap within its row instead of running past the edge.
 */
const option = { ...texts.body, flexShrink: 1 };

/** The form for an address, and the lists that it chooses places from. */
export const addressForm = {
  'styles.default-register-address': {
    containerInfoVrumo: { flexGrow: 1, paddingHorizontal: edge, paddingBottom: 16 },
    containerTitle: {},
    title: texts.screenTitle,
    containerDeliveryAddress: { marginTop: 4, marginBottom: 4 },
    deliveryAddressText: { ...texts.body, lineHeight: 20, color: colours.quiet },

    addressFieldText: { ...label, marginTop: 6 },
    containerStreet: box,
    selectTextStreet: { ...input, alignSelf: 'stretch' },
    addressFieldPlaceholder: { color: colours.quiet },
    // As high with a message as without one, and as the room below the lists of places.
    textError: { ...validation, minHeight: 15, marginTop: 1, marginBottom: 0 },
    containerSelect: { ...box, marginBottom: 16 },
    inputSearchDropdown: input,
    iconWrapper: { ...centred, width: touchSize },

    textInfoVrumo: { ...texts.secondary, lineHeight: 18 },
    textInfoBoldVrumo: { fontFamily: '{fonts.primary.bold}' },
    buttonRegister: { ...mainButton, minHeight: touchSize + 4, marginTop: 12 },
    buttonRegisterText: {
      fontFamily: '{fonts.primary.bold}',
      fontSize: '{fontSize[3]}',
      color: '{palette.primary.light}',
    },

    contentDepartmentMenu: { flex: 1, paddingHorizontal: edge },
    containerDepartmentMenuTitle: { marginTop: 4, marginBottom: 12 },
    containerDropDown: {},
    containerSelectDepartment: { ...box, marginBottom: 4 },
    inputSearchDropdownDepartment: { ...input, paddingHorizontal: 0 },
    iconWrapperDepartment: { ...centred, width: touchSize },
    containerOptions: {
      marginTop: -12,
      marginBottom: 16,
      borderWidth: 1,
      borderColor: colours.line,
      borderRadius: corners.card,
    },
    textOption: option,
    textOptionDepartment: option,
  },
};

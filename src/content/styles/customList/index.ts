import { buyBar } from './buyBar';
import { detail } from './detail';
import { listCards } from './listCards';
import { nameForm, nameSheet } from './nameForm';
import { saveSheet } from './saveSheet';

/** One sheet for all that has to do with lists of favourites; each of these files has a part of it. */
export const customList = {
  'styles.custom-list': {
    ...listCards,
    ...nameForm,
    ...nameSheet,
    ...saveSheet,
    ...detail,
    ...buyBar,
  },
  'styles.modal-edit-listName': { ...nameForm, ...nameSheet },
};

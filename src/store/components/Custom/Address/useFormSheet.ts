import { useState } from 'react';

import type { ProfileAddress } from '@/state/address/types';

import type { PlacePickers } from './types';

/** An address that is being changed, and the name that its card has. */
export interface AddressToEdit {
  address: ProfileAddress;
  addressNameIdentifier: string;
}

const closed = { isOpen: false, openDepartmentMenu: false, openCityMenu: false };

/** The sheet with the form of an address: whether it is there, and which of its lists it shows. */
export function useFormSheet() {
  const [sheet, setSheet] = useState<typeof closed & { edited?: AddressToEdit }>(closed);
  const change = (part: Partial<typeof closed>) => setSheet((now) => ({ ...now, ...part }));

  const pickers: PlacePickers = {
    openDepartmentMenu: sheet.openDepartmentMenu,
    setOpenDepartmentMenu: (openDepartmentMenu) => change({ openDepartmentMenu }),
    openCityMenu: sheet.openCityMenu,
    setOpenCityMenu: (openCityMenu) => change({ openCityMenu }),
  };
  return {
    isOpen: sheet.isOpen,
    edited: sheet.edited,
    pickers,
    open: (edited?: AddressToEdit) => setSheet({ ...closed, isOpen: true, edited }),
    // What it shows stays while it fades.
    close: () => change(closed),
  };
}

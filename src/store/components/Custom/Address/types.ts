import type { AddressSheet } from './AddressActionSheet';

/** The notice that the address has changed. */
export interface DirectionChanged {
  show: boolean;
  /** "ElectroHogar" where only appliances are delivered, "Todos" elsewhere. */
  value?: string;
}

/** What the address book lets its cards and forms do with itself. */
export interface AddressBook {
  /** Puts a loader in the place of the cards. */
  setIsLoadingDomicile: (isLoading: boolean) => void;
  /** Reads the addresses again. With `keepsKnown` those that are there stay also when that fails. */
  fetchAddresses: (options?: { keepsKnown?: boolean }) => void;
  setShowModalAddress: (notice: DirectionChanged) => void;
  setShowModalCoverage: (isShown: boolean) => void;
}

/** A form in a sheet. What was typed is still there when the sheet is opened again. */
export interface SheetFormProps extends AddressBook {
  sheet: AddressSheet;
  /** The names of all other addresses of the book, in lower case. */
  addressNames: string[];
}

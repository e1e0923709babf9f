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
  /** Reads the addresses again. */
  fetchAddresses: () => void;
  setShowModalAddress: (notice: DirectionChanged) => void;
  setShowModalCoverage: (isShown: boolean) => void;
}

/**
 * Which list an address form shows in its place. The sheet around it knows too, since its close button first
 * leads back to the form.
 */
export interface PlacePickers {
  openDepartmentMenu: boolean;
  setOpenDepartmentMenu: (isOpen: boolean) => void;
  openCityMenu: boolean;
  setOpenCityMenu: (isOpen: boolean) => void;
}

/** A form that the address book shows in a sheet. */
export interface SheetFormProps extends AddressBook, PlacePickers {
  /** The names of all other addresses of the book, in lower case. */
  addressNames: string[];
  /** Told when the form begins to save and when it ends: the sheet stays open meanwhile. */
  setIsSaving: (isSaving: boolean) => void;
}

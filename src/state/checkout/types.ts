/** What stands in the cart about goods that are for adults alone, and in which categories these are. */
export interface CartRestrictions {
  message: string;
  restrictedCategories: Record<'cigarettes' | 'liquor', RestrictedCategory>;
}

interface RestrictedCategory {
  showRestriction: boolean;
  /** The category's name. */
  value: string;
}

/** The last offer before the customer pays. */
export interface LastCravingSettings {
  /** Whether it is switched on. */
  status: boolean;
  /** Whether its sheet may show at all. */
  showCheckoutLastCravingShowCase: boolean;
  showTitleText: boolean;
  titleText: string;
  showSubTitleText: boolean;
  subTitleText: string;
  buttonText: string;
  analyticsTagbuttonText: string;
}

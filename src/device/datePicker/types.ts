import type { ReactNode, RefCallback } from 'react';

export interface DatePickerProps {
  /** The chosen day. */
  value?: Date;
  /** The last day that can be chosen. */
  maximum: Date;
  /** The day is likely one of the last weeks, rather than a birth date: without a value a phone's picker opens there. */
  isRecent?: boolean;
  /** Gets the start of the chosen day on this device's clock. */
  onPick: (day: Date) => void;
  /** What a screen reader calls the field. */
  label: string;
  /** How the closed picker looks. */
  children: ReactNode;
  /** Lets a form move the focus here. */
  componentRef?: RefCallback<{ focus(): void }>;
}

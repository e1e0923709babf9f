/** What documents say of pop-ups. */

export type PopUpKind = 'update' | 'promotional';

export interface OpenRule {
  active?: boolean;
  /** The pop-up opens from then on. An empty text sets no limit, nor does it open anything. */
  afterDate?: string;
  /** The pop-up opens until then. */
  beforeDate?: string;
}

/** Which part of the rule counts. */
export type OpenType = 'active' | 'afterDate' | 'beforeDate' | (string & {});

export interface PopUpButton {
  text?: string;
  textIOS?: string;
  textAndroid?: string;
  link?: string;
  linkIOS?: string;
  linkAndroid?: string;
  /** What kind of page the link names, as the beginning of its path. */
  typeLink?: string;
  analyticsTag?: string;
}

export interface PopUpImage {
  url?: string;
  /** In points; "full" is nine tenths of the window. */
  width?: number | 'full';
  height?: number | 'full';
}

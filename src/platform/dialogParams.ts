import type { ReactNode } from 'react';

/** The part of a style that callers change. */
type Look = {
  readonly color?: string;
  readonly backgroundColor?: string;
  readonly marginTop?: number;
  readonly borderTopWidth?: number;
  readonly borderTopColor?: string;
};

/** What the route of the dialog is given: data only. */
export type DialogParams = {
  /** An address, or the name of one of the app's pictures. */
  readonly image?: string;
  readonly title?: string;
  readonly subtitle?: string;
  /** A button is there when it has a title. */
  readonly confirmButtonTitle?: string;
  readonly cancelButtonTitle?: string;
  /** The buttons side by side: confirm left and cancel right, or the other way round with `reverseOrder`. */
  readonly isCommonHorizontalStyle?: boolean;
  readonly reverseOrder?: boolean;
  /** Colours the buttons of a row: what to confirm means to the customer, and a pale way back. */
  readonly tone?: 'positive' | 'destructive';
  /** A tap beside the dialog cancels it. */
  readonly dismissWhenTouchOutside?: boolean;
  readonly containerStyle?: Look;
  readonly contentContainerStyle?: Look;
  readonly titleStyle?: Look;
  readonly subtitleStyle?: Look;
  readonly confirmButtonStyle?: Look;
  readonly confirmButtonTitleStyle?: Look;
  readonly cancelButtonTitleStyle?: Look;
};

export type Dialog = DialogParams & {
  /** Stands in place of the subtitle. */
  readonly subtitleView?: ReactNode;
};

/** "closed": the dialog went without an answer, by the phone's back button for example. */
export type DialogAnswer = 'confirm' | 'cancel' | 'closed';

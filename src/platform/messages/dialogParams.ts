import type { ReactNode } from 'react';

/** The styles that callers can change. */
type Look = {
  readonly color?: string;
  readonly backgroundColor?: string;
  readonly marginTop?: number;
  readonly borderTopWidth?: number;
  readonly borderTopColor?: string;
};

/** The parameters of the dialog's route: plain data only. */
export type DialogParams = {
  /** An address, or the name of one of the app's pictures. */
  readonly image?: string;
  readonly title?: string;
  readonly subtitle?: string;
  /** A button is shown if it has a title. */
  readonly confirmButtonTitle?: string;
  readonly cancelButtonTitle?: string;
  /** Puts the buttons side by side: confirm left and cancel right, or the other way round with `reverseOrder`. */
  readonly isCommonHorizontalStyle?: boolean;
  readonly reverseOrder?: boolean;
  /** The colour of the confirm button; the cancel button gets a pale one. */
  readonly tone?: 'positive' | 'destructive';
  /** A tap outside the dialog cancels it. */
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
  /** Replaces the subtitle. */
  readonly subtitleView?: ReactNode;
};

/** "closed": the dialog has closed without an answer, for example by the phone's back button. */
export type DialogAnswer = 'confirm' | 'cancel' | 'closed';

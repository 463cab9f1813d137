/** A photo or video on the phone, or in the browser's page. */
export type MediaFile = {
  readonly uri: string;
  readonly mimeType: string;
  /** In bytes. */
  readonly size: number;
};

export type UploadOptions = {
  readonly url: string;
  /** What the form says beside the file, in this order. */
  readonly fields?: Readonly<Record<string, string>>;
  readonly file: { readonly uri: string; readonly name: string; readonly mimeType: string };
  /** Told the part that has been sent, from 0 to 1. */
  readonly onProgress?: (part: number) => void;
  readonly signal?: AbortSignal;
};

/** An upload that has not moved for this long has failed. */
export const STALL_TIME = 30_000;

/** Ends with `onStall` once nothing has moved for too long. */
export function watchForStall(onStall: () => void) {
  let timer = setTimeout(onStall, STALL_TIME);
  return {
    move() {
      clearTimeout(timer);
      timer = setTimeout(onStall, STALL_TIME);
    },
    stop: () => clearTimeout(timer),
  };
}

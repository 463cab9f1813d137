export type UploadOptions = {
  readonly url: string;
  /** The form's other fields, in this order. */
  readonly fields?: Readonly<Record<string, string>>;
  readonly file: { readonly uri: string; readonly name: string; readonly mimeType: string };
  /** Called with the part that has been sent, from 0 to 1. */
  readonly onProgress?: (part: number) => void;
  readonly signal?: AbortSignal;
};

/** An upload without any progress for this long counts as failed, in milliseconds. */
const STALL_TIME = 30_000;

/** Calls `onStall` after too long without progress. */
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

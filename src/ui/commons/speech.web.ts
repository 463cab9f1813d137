/** Browsers read out by themselves what has `role="alert"` or `aria-live`. */
export function useNews(_text: string | null | undefined) {}

export const useLiveText = (_text: string | number | undefined, _id?: string | number) => live;

const live = { 'aria-live': 'polite' } as const;

import type { TextInputRef } from './TextInput';

/** Call it after an amount was typed and got its dots. On a phone the cursor stays where it is. */
export const keepCursor = (_input: TextInputRef | null) => undefined;

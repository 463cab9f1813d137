import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

export const emojiFolder = join(dirname(createRequire(import.meta.url).resolve('@lobehub/fluent-emoji-3d/package.json')), 'assets');

/** The address of an emoji's picture. */
export const emoji = (character: string) => `/pictures/${getFileName(character)}`;

export const emojiFile = (character: string) => join(emojiFolder, getFileName(character));

const getFileName = (character: string) => `${[...character].map((part) => part.codePointAt(0)?.toString(16)).join('-')}.webp`;

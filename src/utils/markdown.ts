import { lexer } from 'marked';

/** Parses markdown. The service writes some line breaks as a literal "\n"; all line breaks are kept. */
export const readMarkdown = (text: string) => lexer(text.replace(/\\r\\n|\\r|\\n/gi, '\n'), { gfm: true, breaks: true });

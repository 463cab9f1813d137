import { lexer } from 'marked';

/** The parts of a text in markdown. The service writes some line breaks as "\n" spelt out; each line break is kept. */
export const readMarkdown = (text: string) => lexer(text.replace(/\\r\\n|\\r|\\n/gi, '\n'), { gfm: true, breaks: true });

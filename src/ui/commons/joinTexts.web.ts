import { Children, createElement, type ReactNode } from 'react';

/**
 * A browser that translates the page replaces its texts, and React can then only change a text that is alone in its element.
 * So neighbouring texts become one, and a text beside other parts gets an element of its own.
 */
export function joinTexts(children: ReactNode) {
  if (!Array.isArray(children)) return children;
  const parts: ReactNode[] = [];
  for (const part of Children.toArray(children)) {
    const last = parts.at(-1);
    if (typeof part === 'object') parts.push(part);
    else if (typeof last === 'string') parts.splice(-1, 1, `${last}${part}`);
    else parts.push(`${part}`);
  }
  if (parts.length < 2) return parts[0];
  return parts.map((part, place) => (typeof part === 'string' ? createElement('span', { key: place }, part) : part));
}

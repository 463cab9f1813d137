/** For what only screen readers read in a browser. They skip what is hidden or has no size. */
export const visuallyHidden = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)', userSelect: 'none' } as const;

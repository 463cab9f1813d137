/** For a view that can't be seen: screen readers and a browser's keyboard skip what is in it. */
export const outOfReach = (isHidden: boolean) => ({ 'aria-hidden': isHidden, inert: isHidden });

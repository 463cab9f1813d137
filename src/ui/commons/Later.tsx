import { type ReactNode, useEffect, useState } from 'react';

type Props = { readonly milliseconds: number; readonly children: ReactNode };

/** What may come a while after everything around it, so that this is there the sooner. */
export function Later({ milliseconds, children }: Props) {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTime(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return isTime && children;
}

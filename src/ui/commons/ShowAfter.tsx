import { type ReactNode, useEffect, useState } from 'react';

type Props = { readonly milliseconds: number; readonly children: ReactNode };

export function ShowAfter({ milliseconds, children }: Props) {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTime(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return isTime && children;
}

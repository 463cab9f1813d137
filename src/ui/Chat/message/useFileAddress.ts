import { useState } from 'react';
import { isPageAddress } from '@/platform/addresses';
import type { MessageProps } from './messageProps';

/** Where to see a message's file. One that was there before it was sent stays as it is, and isn't fetched again. */
export function useFileAddress({ message: { file }, isSent }: MessageProps) {
  const [address] = useState(file?.url ?? '');
  return address !== file?.url || !isSent || isPageAddress(address) ? address : undefined;
}

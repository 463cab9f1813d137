import { useState } from 'react';
import { isPageAddress } from '@/platform/addresses';
import type { MessageProps } from './messageProps';

/** The address of a message's file. A file that was shown before it was sent keeps its address on the phone, and isn't downloaded. */
export function useFileAddress({ message: { file }, isSent }: MessageProps) {
  const [address] = useState(file?.url ?? '');
  return address !== file?.url || !isSent || isPageAddress(address) ? address : undefined;
}

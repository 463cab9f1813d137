import type { TextProps } from 'react-native';

/** For a text that should fit into one line: calls back each time it needs more. */
export const useOneLine = (onTooLong: () => void): Pick<TextProps, 'onTextLayout'> => ({
  onTextLayout: ({ nativeEvent: { lines } }) => {
    if (lines.length > 1) onTooLong();
  },
});

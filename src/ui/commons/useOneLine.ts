import type { TextProps } from 'react-native';

/** For a text that is to stand on one line: tells each time it has been laid out on more. */
export const useOneLine = (onTooLong: () => void): Pick<TextProps, 'onTextLayout'> => ({
  onTextLayout: ({ nativeEvent: { lines } }) => {
    if (lines.length > 1) onTooLong();
  },
});

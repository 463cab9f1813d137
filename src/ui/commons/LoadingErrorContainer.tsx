import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ErrorView, type ErrorViewProps } from './ErrorView';
import { LoadingIndicator } from './LoadingIndicator';
import { ShowAfter } from './ShowAfter';
import { ColorPalette } from './theme';
import { useAskAgain } from './useAskAgain';
import { View } from './View';

type Props = ErrorViewProps & {
  readonly isLoading?: boolean;
  /** Covers the content while it loads. */
  readonly dim?: boolean;
  readonly indicatorColor?: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
};

/** A shorter wait needs no cover, which would only flicker. Presses are ignored all the same. In milliseconds. */
const QUICK = 200;

/** The body of most screens: the content or an error, with a spinner while it loads. */
export function LoadingErrorContainer({ isLoading, dim, indicatorColor = ColorPalette.MINT_200, containerStyle, children, ...errorView }: Props) {
  useAskAgain(() => isLoading && errorView.onPress?.());
  const spinner = <LoadingIndicator color={indicatorColor} style={dim && styles.dim} />;
  return (
    <View WHITE style={[styles.area, containerStyle]}>
      {errorView.error ? <ErrorView {...errorView} /> : children}
      {isLoading && <View style={StyleSheet.absoluteFill}>{dim ? <ShowAfter milliseconds={QUICK}>{spinner}</ShowAfter> : spinner}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  dim: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});

import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native';
import { ColorPalette } from './theme';

/** `<ScrollView refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}>`: loads again when the content is pulled down. */
export const RefreshControl = (properties: RefreshControlProps) => (
  <NativeRefreshControl tintColor={ColorPalette.MINT_400} colors={[ColorPalette.MINT_400]} {...properties} />
);

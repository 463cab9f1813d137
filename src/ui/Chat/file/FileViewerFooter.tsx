import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { BAR_HEIGHT, barColor } from './bar';

type Props = {
  readonly bottomInset: number;
  readonly deleteShown: boolean;
  readonly onPressDelete: () => void;
  readonly onPressDownload: () => void;
};

/** Buttons to save the file, and to delete one of the customer's own. */
export const FileViewerFooter = ({ bottomInset, deleteShown, onPressDelete, onPressDownload }: Props) => (
  <View style={[styles.bar, { height: BAR_HEIGHT + bottomInset, paddingBottom: bottomInset }]}>
    <Icon
      name="Download"
      width={24}
      height={24}
      fill={ColorPalette.WHITE}
      accessibilityLabel={translate('chat.download')}
      onPress={onPressDownload}
    />
    {deleteShown && (
      <Icon
        name="Trash"
        width={24}
        height={24}
        fill={ColorPalette.WHITE}
        accessibilityLabel={translate('inbox.delete_confirm_accept')}
        onPress={onPressDelete}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: barColor,
  },
});

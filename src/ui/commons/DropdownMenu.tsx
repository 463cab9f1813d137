import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, StyleSheet } from 'react-native';
import { Backdrop } from './Backdrop';
import { DividerLine } from './DividerLine';
import { DeviceInitialHeight, DeviceInitialWidth } from './layout';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useBackPress } from './useBackPress';
import { View } from './View';

type MenuItem = { readonly label: string; readonly icon?: ReactNode };

type Props<Item extends MenuItem> = {
  readonly menuItems: readonly Item[];
  /** The position of the control; without it the menu isn't shown. */
  readonly customLayout?: LayoutRectangle;
  readonly onSelectedItem: (item: Item) => void;
  readonly hideModal: () => void;
};

/** A list of choices below the control that has opened it. A press outside closes it. */
export function DropdownMenu<Item extends MenuItem>({ menuItems, customLayout, onSelectedItem, hideModal }: Props<Item>) {
  const [isClosed, setIsClosed] = useState(false);
  const isShown = customLayout !== undefined && !isClosed;
  const close = () => {
    setIsClosed(true);
    hideModal();
  };
  useBackPress(close, isShown);
  if (!isShown) return null;

  const select = (item: Item) => {
    onSelectedItem(item);
    hideModal();
  };

  return (
    <View style={styles.layer}>
      <Backdrop onPress={close} />
      <View WHITE role="menu" style={styles.card}>
        {menuItems.map((item, position) => (
          <View key={item.label}>
            {position > 0 && <DividerLine />}
            <Touchable accessibilityRole="menuitem" onPress={() => select(item)} style={styles.row}>
              {item.icon}
              <Text style={styles.label}>{item.label}</Text>
            </Touchable>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 2, width: DeviceInitialWidth - 36, height: DeviceInitialHeight, zIndex: 1 },
  card: { marginTop: 10, borderRadius: 8, paddingHorizontal: 16, boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.2)' },
  row: { height: 56, flexDirection: 'row', alignItems: 'center' },
  label: { marginLeft: 16 },
});

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showToast, type ToastOptions } from '@/platform/messages/toast';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { DropdownMenu } from '@/ui/commons/DropdownMenu';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { TextCounter } from '@/ui/commons/TextCounter';
import { TextField } from '@/ui/commons/TextField';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { Samples } from './Samples';

export function ControlSection() {
  return (
    <View style={styles.list}>
      <Buttons />
      <Fields />
      <Toasts />
      <Samples title="Markdown">
        <MarkdownText text={MARKDOWN} containerStyle={styles.wide} />
      </Samples>
      <Rows />
    </View>
  );
}

function Buttons() {
  const [isReady, setIsReady] = useState(true);
  const [isLoading, setIsLoading] = useState(false);
  return (
    <Samples title="Buttons">
      <AnimatedButton text="Đặt món" disabled={!isReady} isLoading={isLoading} onPress={() => setIsLoading(true)} containerStyle={styles.wide} />
      <OutlinedButton text={isReady ? 'Tắt' : 'Bật'} onPress={() => setIsReady(!isReady)} />
      <OutlinedButton text="Hết món" disabled />
      <Touchable hitSlop={12} onPress={() => setIsLoading(false)} style={styles.link}>
        <Text title4Med MINT_400>
          Dừng lại
        </Text>
      </Touchable>
    </Samples>
  );
}

function Fields() {
  const [name, setName] = useState('');
  const [memo, setMemo] = useState('Gọi trước khi giao');
  return (
    <Samples title="Fields">
      <View style={styles.wide}>
        <TextField title="Họ và tên" placeholder="Nguyễn Thị Lan" value={name} onChangeText={setName} autoFocus={false} />
        <TextField title="Email" value="lan@" error="Email chưa đúng" autoFocus={false} />
        <TextField title="Mật khẩu" value="bí mật" secureTextEntry showMask autoFocus={false} />
        <TextField title="Ghi chú" value={memo} onChangeText={setMemo} multiline autoFocus={false} />
        <View GREY_100 style={styles.counter}>
          <TextCounter count={memo.length} max={20} style={styles.count} />
        </View>
      </View>
    </Samples>
  );
}

const toasts: Readonly<Record<string, ToastOptions>> = {
  'In the middle': {},
  'Rising from below': { noOverlay: true, animationName: 'slideUp', toastContainer: { bottom: 36 } },
  'With a button': { onPress: () => showToast('Đã mở'), rightButtonTitle: 'Mở' },
};

const Toasts = () => (
  <Samples title="Toasts">
    {Object.entries(toasts).map(([name, options]) => (
      <OutlinedButton key={name} text={name} onPress={() => showToast('Đã thêm quán vào danh sách yêu thích', 3000, options)} />
    ))}
  </Samples>
);

const countries = [
  { label: 'Việt Nam (+84)', icon: <Picture name="img_vn_flag" width={24} /> },
  { label: 'Hàn Quốc (+82)', icon: <Picture name="img_kr_flag" width={24} /> },
];

function Rows() {
  const [isOpen, setIsOpen] = useState(false);
  const [hasMenu, setHasMenu] = useState(false);
  const [country, setCountry] = useState(countries[0]);
  return (
    <Samples title="Rows">
      <View style={styles.wide}>
        <DataTouchable data={!isOpen} onPress={setIsOpen} style={styles.row}>
          <Text title3Reg>Phí giao hàng được tính thế nào?</Text>
        </DataTouchable>
        <CollapsibleView collapsed={!isOpen} style={styles.answer}>
          <Text body1Reg GREY_600>
            Phí tùy vào quãng đường từ quán đến nơi nhận, và được hiện trước khi bạn đặt món.
          </Text>
        </CollapsibleView>
        <DataTouchable data={true} onPress={setHasMenu} style={styles.row}>
          <Text title3Reg>{country?.label}</Text>
        </DataTouchable>
        {hasMenu && (
          <View style={styles.menu}>
            <DropdownMenu
              menuItems={countries}
              customLayout={{ x: 0, y: 0, width: 0, height: 0 }}
              onSelectedItem={setCountry}
              hideModal={() => setHasMenu(false)}
            />
          </View>
        )}
      </View>
    </Samples>
  );
}

const MARKDOWN = `## Điều kiện áp dụng
Giảm *50%* cho đơn từ **100.000đ**, tối đa 30.000đ. Nhập mã \`TRUA50\` khi thanh toán.

- Mỗi khách dùng một lần
- Không dùng cùng mã khác

1. Chọn món
2. Nhập mã

> Áp dụng đến hết tháng này.

---
Xem thêm ở [trang ưu đãi](https://zorbin.example/vouchers).`;

const styles = StyleSheet.create({
  list: { paddingBottom: 160 },
  wide: { width: '100%' },
  link: { alignSelf: 'center', padding: 8 },
  counter: { height: 40, borderRadius: 8 },
  count: { right: 8 },
  row: { minHeight: 48, justifyContent: 'center' },
  answer: { paddingBottom: 12 },
  menu: { zIndex: 1 },
});

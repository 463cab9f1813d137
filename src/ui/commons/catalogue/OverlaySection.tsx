import { useRef } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { visitPage } from '@/navigation/visitPage';
import { hideModal, showModal } from '@/platform/messages/actionSheet';
import { alert } from '@/platform/messages/alert';
import { openDialog } from '@/platform/messages/dialog';
import { showToast } from '@/platform/messages/toast';
import { getPageUrl } from '@/platform/pages';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { TextInput } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { Tooltip } from '@/ui/commons/tooltip/Tooltip';
import { ZRTooltip } from '@/ui/commons/tooltip/ZRTooltip';
import { View } from '@/ui/commons/View';
import { Samples } from './Samples';

const tell = (answer: unknown) => showToast(`Answer: ${answer}`);

const sheets = {
  Short: () => showModal(<SheetText text="Your order comes up to your door." />, { title: 'Door to door' }),
  Long: () => showModal(<SheetText text={'A line of many.\n'.repeat(60)} />, { title: 'Everything we know' }),
  'Without a bar': () => showModal(<SheetText text="It can’t be dragged away." />, { hiddenNavigationBar: true, gestureEnabled: false }),
  'With a field': () => showModal(<TextInput placeholder="A note for the rider" style={styles.field} />, { title: 'Note' }),
};

const dialogs = {
  Column: () =>
    openDialog({
      image: 'cat_detective',
      title: 'Unable to place order',
      subtitle: 'Suspicious activity has been detected',
      confirmButtonTitle: 'Ok',
      cancelButtonTitle: 'Contact us',
    }).then(tell),
  Row: () =>
    openDialog({
      title: 'Clear basket?',
      subtitle: 'All items in the basket will be deleted',
      confirmButtonTitle: 'Clear',
      confirmButtonTitleStyle: { color: ColorPalette.RED_400 },
      cancelButtonTitle: 'Cancel',
      cancelButtonTitleStyle: { color: ColorPalette.GREY_600 },
      isCommonHorizontalStyle: true,
      reverseOrder: true,
      dismissWhenTouchOutside: true,
    }).then(tell),
  'Much to say': () =>
    openDialog({
      image: 'img_self_pickup',
      title: 'Bạn sẽ tự đến quán lấy món, tài xế không giao đơn này',
      subtitle: 'Quán giữ món trong 30 phút kể từ lúc làm xong. Vui lòng đưa mã đơn hàng cho nhân viên khi đến lấy. '.repeat(4),
      confirmButtonTitle: 'Đồng ý và tiếp tục đặt món',
      cancelButtonTitle: 'Chuyển sang giao hàng tận nơi',
      isCommonHorizontalStyle: true,
    }).then(tell),
  'System alert': () =>
    alert({
      title: 'Sign out?',
      message: 'Your basket stays.',
      buttons: [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Sign out', style: 'destructive' },
      ],
    }).then(tell),
};

const pages = {
  'The service’s own': () => NavigationService.navigate('WebView', { uri: getPageUrl('bridge') }),
  'Somebody else’s': () => NavigationService.navigate('WebView', { uri: getPageUrl('elsewhere').replace('pages.zorbin', 'elsewhere') }),
  'A form': () => visitPage(getPageUrl('business'), ['/formResponse']).then(tell),
};

export function OverlaySection() {
  const left = useRef<NativeView>(null);
  const right = useRef<NativeView>(null);
  const guide = (text: string) => <Text WHITE>{text}</Text>;
  return (
    <>
      <Openers title="Sheets" openers={sheets} />
      <Openers title="Dialogs" openers={dialogs} />
      <Openers title="Web pages" openers={pages} />
      <Samples title="Tooltips">
        <View style={styles.row}>
          <View ref={left}>
            <Icon name="Search" width={24} height={24} />
          </View>
          <Tooltip tooltipText="The fee depends on the distance and on how busy the riders are.">
            <Icon name="Help" width={24} height={24} accessibilityLabel="What the fee depends on" />
          </Tooltip>
          <View ref={right}>
            <Icon name="Heart" width={24} height={24} fill={ColorPalette.RED_400} />
          </View>
        </View>
      </Samples>
      <ZRTooltip isVisible target={left} alignment="leading" contentType="tooltip" content={guide('Press me to close')} />
      <ZRTooltip
        isVisible
        isAbove
        target={right}
        alignment="trailing"
        contentType="tooltip"
        duration={5000}
        content={guide('Gone after 5 seconds')}
      />
    </>
  );
}

function Openers({ title, openers }: { readonly title: string; readonly openers: Readonly<Record<string, () => void>> }) {
  return (
    <Samples title={title}>
      {Object.entries(openers).map(([name, open]) => (
        <Opener key={name} name={name} onPress={open} />
      ))}
    </Samples>
  );
}

function Opener({ name, onPress }: { readonly name: string; readonly onPress: () => void }) {
  return (
    <Touchable MINT_50 style={styles.opener} onPress={onPress}>
      <Text title4Med MINT_800>
        {name}
      </Text>
    </Touchable>
  );
}

function SheetText({ text }: { readonly text: string }) {
  return (
    <View style={styles.sheet}>
      <Text body1Reg GREY_800>
        {text}
      </Text>
      <Opener name="Got it" onPress={hideModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  opener: { paddingHorizontal: 16, paddingVertical: 12, borderRadius: 8, alignItems: 'center' },
  sheet: { padding: 16, gap: 16 },
  field: { margin: 16, padding: 12 },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 48 },
});

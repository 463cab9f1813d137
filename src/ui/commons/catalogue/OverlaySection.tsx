import { StyleSheet } from 'react-native';
import { hideModal, showModal } from '@/platform/actionSheet';
import { Text } from '@/ui/commons/Text';
import { TextInput } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { Samples } from './Samples';

const lines = (count: number) => Array.from({ length: count }, (_, index) => `Line ${index + 1}`).join('\n');

const sheets = {
  'Short sheet': () => showModal(<SheetText text="Your order comes up to your door." />, { title: 'Door to door' }),
  'Long sheet': () => showModal(<SheetText text={lines(60)} />, { title: 'Everything we know' }),
  'Sheet without bar': () => showModal(<SheetText text="Only its own button closes it." />, { hiddenNavigationBar: true, gestureEnabled: false }),
  'Sheet with a field': () => showModal(<TextInput placeholder="A note for the rider" style={styles.field} />, { title: 'Note' }),
};

export function OverlaySection() {
  return (
    <>
      <Samples title="Sheets">
        {Object.entries(sheets).map(([name, open]) => (
          <Opener key={name} name={name} onPress={open} />
        ))}
      </Samples>
    </>
  );
}

function Opener({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <Touchable MINT_50 style={styles.opener} onPress={onPress}>
      <Text title4Med MINT_800>
        {name}
      </Text>
    </Touchable>
  );
}

function SheetText({ text }: { text: string }) {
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
});

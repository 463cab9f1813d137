import { StyleSheet } from 'react-native';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Icon } from '@/ui/commons/Icon';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { Sample, Samples } from './Samples';

const statusBar = { hidden: true };
const back = <Icon name="Back" onPress={() => {}} />;

export const BarSection = () => (
  <>
    <Samples title="Bars">
      <View style={styles.bars}>
        <CustomNavigationBar statusBar={statusBar} leftButton={back} titleText="Giỏ hàng" showBottomBorder />
        <CustomNavigationBar
          statusBar={statusBar}
          leftButton={back}
          titleText="Bún Chả Hương Liên Nguyễn Huệ Quận 1"
          rightButton={back}
          showBottomBorder
        />
        <CustomNavigationBar
          statusBar={statusBar}
          leftButton={back}
          titleText="Bún Chả Hương Liên Nguyễn Huệ"
          rightButton={[
            <Icon key="search" name="Search" onPress={() => {}} />,
            <Icon key="heart" name="FavoriteUntick" width={18} height={18} onPress={() => {}} />,
          ]}
          showBottomBorder
        />
        <CustomNavigationBar
          statusBar={statusBar}
          leftButton={back}
          rightButton={
            <Text title5Med style={styles.step}>
              1/5
            </Text>
          }
        />
      </View>
    </Samples>
    <Samples title="Lines">
      {(['hairline', 'normal', 'separator', 'thick'] as const).map((type) => (
        <Sample key={type} name={type} width="100%">
          <DividerLine type={type} />
        </Sample>
      ))}
      <Sample name="SectionSeparator" width="100%">
        <SectionSeparator />
      </Sample>
    </Samples>
  </>
);

const styles = StyleSheet.create({
  bars: { width: '100%', gap: 8 },
  step: { marginRight: 16 },
});

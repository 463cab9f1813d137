import { Animated, StyleSheet } from 'react-native';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { DividerLine } from '@/ui/commons/DividerLine';
import { FadingBar } from '@/ui/commons/FadingBar';
import { Icon } from '@/ui/commons/Icon';
import { trackScroll } from '@/ui/commons/motion';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { Sample, Samples } from './Samples';

const statusBar = { hidden: true };
const back = <Icon name="Back" onPress={() => {}} />;

const scrollY = new Animated.Value(0);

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
    <Samples title="Over a picture, and at the foot">
      <View style={styles.page}>
        <FadingBar isOnDark title="Giỏ hàng" scrollY={scrollY} edge={60} />
        <Animated.ScrollView {...trackScroll(scrollY)}>
          <View MINT_600 style={styles.picture} />
          <View style={styles.rest} />
        </Animated.ScrollView>
        <ButtonArea>
          <AnimatedButton text="Đặt món" />
        </ButtonArea>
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
  page: { width: '100%', height: 320, borderRadius: 12, borderWidth: 1, borderColor: ColorPalette.GREY_200, overflow: 'hidden' },
  picture: { height: 160 },
  rest: { height: 320 },
});

import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type MarkdownStyles, MarkdownText } from '@/ui/commons/MarkdownText';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The merchant's description of a dish, in markdown. */
export const DishDetail = ({ detail }: { readonly detail: string }) => (
  <View WHITE>
    <View GREY_100 style={styles.title}>
      <Text title3Med GREY_950 role="heading">
        {translate('dish_detail_info_title')}
      </Text>
    </View>
    <MarkdownText text={detail} styles={textStyles} containerStyle={styles.text} />
  </View>
);

const body = { ...DSTypography.body1Reg, color: ColorPalette.GREY_700 };
const textStyles: MarkdownStyles = {
  heading: { ...DSTypography.body1Med, color: ColorPalette.GREY_950 },
  heading2: { ...DSTypography.body1Med, color: ColorPalette.GREY_600 },
  heading3: { ...DSTypography.body1Med, color: ColorPalette.GREY_800 },
  strong: DSTypography.body1Med,
  text: body,
  list: body,
  blockquote: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: ColorPalette.GREY_100 },
  link: { color: ColorPalette.MINT_500 },
  hr: { height: 1, marginVertical: 8, backgroundColor: ColorPalette.GREY_200 },
};

const styles = StyleSheet.create({
  title: { height: 56, justifyContent: 'flex-end', paddingHorizontal: 16, paddingBottom: 12 },
  text: { padding: 16 },
});

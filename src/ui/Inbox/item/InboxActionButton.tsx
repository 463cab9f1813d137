import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type ActionButtonInfo, InboxButtonActionType } from '@/model/app/contentCard';
import { NavigationService } from '@/navigation/NavigationService';
import { copyText } from '@/platform/device/clipboard';
import { showToast } from '@/platform/messages/toast';
import { sendEvent } from '@/platform/vendors/analytics';
import { contentCardClicked } from '@/store/app/actions';
import { useDispatch } from '@/store/hooks';
import { bottomSpace } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';

type Props = { readonly id: string; readonly info: ActionButtonInfo };

/** The bar at the foot of a message: it opens a page, follows a link or copies a text. */
export function InboxActionButton({ id, info: { actionType, actionUri, actionButtonString, actionCopyString } }: Props) {
  const dispatch = useDispatch();

  const onPressBottomButton = async () => {
    if (actionType === InboxButtonActionType.WEB) NavigationService.navigate('WebView', { uri: actionUri });
    else if (actionType === InboxButtonActionType.LINK) NavigationService.openUrl(actionUri);
    else if (await copyText(actionCopyString)) showToast(translate('alert.title.coupon_copied'), 3000, TOAST);
    dispatch(contentCardClicked(id));
    sendEvent('Press Inbox Action Button', { actionType }, { alsoBraze: true });
  };

  return (
    <Touchable MINT_400 accessibilityLabel={actionButtonString || translate('common.see')} onPress={onPressBottomButton} style={styles.bar}>
      <Text title3Med WHITE numberOfLines={1} style={styles.text}>
        {actionButtonString}
      </Text>
    </Touchable>
  );
}

/** Above the bar. */
const TOAST = { toastContainer: { bottom: 80 + bottomSpace } };

const styles = StyleSheet.create({
  bar: { height: 48 + bottomSpace, paddingTop: 14, paddingHorizontal: 16, alignItems: 'center' },
  text: { height: 20, lineHeight: 20 },
});

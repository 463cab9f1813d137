import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CommonError } from '@/model/errors';
import { showToast } from '@/platform/messages/toast';
import { changeNetworkState } from '@/store/app/actions';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { emptyList } from '@/store/pagedList';
import { EmptyView } from '@/ui/commons/EmptyView';
import { ErrorView } from '@/ui/commons/ErrorView';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { ListEnd } from '@/ui/commons/list/ListEnd';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { Sample, Samples } from './Samples';

const shortList = { ...emptyList, currentPage: 1, maxPage: 2 };
const retry = () => showToast('Đang thử lại');

/** What screens show while they load, after a failure, or when they are empty. */
export const StateSection = () => (
  <>
    <Samples title="Pictures from the service">
      <Sample name="there">
        <NetworkImage uri="/pictures/1f35c.webp" style={styles.picture} default={{ color: ColorPalette.MINT_50 }} />
      </Sample>
      <Sample name="none">
        <NetworkImage style={styles.picture} default={{ svg: { name: 'Logo', width: 48, height: 10, fill: ColorPalette.GREY_300 } }} />
      </Sample>
      <Sample name="on its way">
        <LogoPlaceholder type="tiny" containerStyle={[styles.picture, styles.grey]} />
      </Sample>
      <Sample name="failed">
        <NetworkImage uri="/pictures/none.webp" retry={1} style={styles.picture} default={{ image: 'img_coupon_default' }} />
      </Sample>
    </Samples>
    <Samples title="Waiting">
      <Frame name="LoadingIndicator">
        <LoadingIndicator />
      </Frame>
      <Frame name="LoadingErrorContainer">
        <LoadingErrorContainer isLoading dim>
          <Text title3Reg>Phở Hai Bà, 25 Nguyễn Huệ, Quận 1</Text>
        </LoadingErrorContainer>
      </Frame>
      <Frame name="HomeLoadingView">
        <HomeLoadingView isLoading />
      </Frame>
      <ListEnd list={shortList} onRetry={retry} />
    </Samples>
    <Samples title="Failed">
      <ConnectionSwitch />
      <ListEnd list={{ ...shortList, error: CommonError.NETWORK_FAILED }} onRetry={retry} />
      <Frame name="ErrorView" height={560}>
        <ErrorView onPress={retry} />
      </Frame>
      <Frame name="ErrorView: slow" height={560}>
        <ErrorView error={CommonError.REQUEST_TIMEOUT} onPress={retry} />
      </Frame>
      <Frame name="ErrorView: nobody has signed in" height={560}>
        <ErrorView error={CommonError.SESSION_ENDED} onPress={retry} />
      </Frame>
    </Samples>
    <Samples title="Empty">
      <Frame name="EmptyView" height={480}>
        <EmptyView
          imageUri="img_service_not"
          titleKey="not_available_title"
          textKey="not_available_text"
          buttonTextKey="location_vote"
          onPress={retry}
        />
      </Frame>
    </Samples>
  </>
);

function ConnectionSwitch() {
  const dispatch = useDispatch();
  const isConnected = useSelector(selectIsNetworkConnected);
  return <OutlinedButton text={isConnected ? 'Lose the connection' : 'Find it again'} onPress={() => dispatch(changeNetworkState(!isConnected))} />;
}

const Frame = ({ name, height = 160, children }: { readonly name: string; readonly height?: number; readonly children: ReactNode }) => (
  <Sample name={name} width="100%">
    <View style={[styles.frame, { height }]}>{children}</View>
  </Sample>
);

const styles = StyleSheet.create({
  picture: { width: 72, height: 72, borderRadius: 16 },
  grey: { backgroundColor: ColorPalette.GREY_100 },
  frame: { width: '100%', borderRadius: 12, borderWidth: 1, borderColor: ColorPalette.GREY_200, overflow: 'hidden' },
});

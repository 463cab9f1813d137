import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { selectUser } from '@/store/account/auth';
import { selectOccupationsConfigs } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { ChoiceRow } from './ChoiceRow';
import { FieldScreen } from './FieldScreen';

export function ChangeOccupationScreen() {
  const [occupation, setOccupation] = useState(useSelector(selectUser)?.occupation);
  return (
    <FieldScreen title={translate('profile_occupation')} changes={occupation ? { occupation } : undefined}>
      <Text title3Reg GREY_600 style={{ marginBottom: 8 }}>
        {translate('profile_occupation_description')}
      </Text>
      <View role="radiogroup">
        {useSelector(selectOccupationsConfigs).map(({ id, message, icon }) => (
          <ChoiceRow
            key={id}
            label={message}
            picture={icon && <NetworkImage uri={icon} resizeMode="contain" style={{ width: 28, height: 28 }} />}
            isChosen={id === occupation}
            onPress={() => setOccupation(id)}
          />
        ))}
      </View>
    </FieldScreen>
  );
}

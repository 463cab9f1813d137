import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { GenderType } from '@/model/account/user';
import { selectUser } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { genders } from '@/ui/MyProfile/genders';
import { ChoiceRow } from './ChoiceRow';
import { FieldScreen } from './FieldScreen';

const choices = Object.values(GenderType);

export function ChangeGenderScreen() {
  const held = useSelector(selectUser)?.gender;
  const [gender, setGender] = useState(choices.find((one) => one === held));
  return (
    <FieldScreen title={translate('profile_gender')} changes={gender && { gender }}>
      <Text title3Reg GREY_600 style={{ marginBottom: 8 }}>
        {translate('gender.define')}
      </Text>
      <View role="radiogroup">
        {choices.map((one) => (
          <ChoiceRow key={one} label={translate(genders[one])} isChosen={one === gender} onPress={() => setGender(one)} />
        ))}
      </View>
    </FieldScreen>
  );
}

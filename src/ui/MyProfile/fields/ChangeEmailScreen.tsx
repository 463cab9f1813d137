import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { selectUser } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { TextField } from '@/ui/commons/TextField';
import { isEmailValid } from '@/utils/text';
import { FieldScreen } from './FieldScreen';

export function ChangeEmailScreen() {
  const held = useSelector(selectUser)?.email ?? '';
  const [text, setText] = useState(held);
  const email = text.trim();
  const isValid = isEmailValid(email);
  return (
    <FieldScreen title={translate('change_email.title')} changes={isValid ? { email } : undefined}>
      <Text title3Reg GREY_600 style={{ marginBottom: 24 }}>
        {translate('change_email.hint')}
      </Text>
      <TextField
        title={translate('profile_email_label')}
        value={text}
        placeholder={held || translate('change_email.edit_name_title')}
        error={!isValid && email !== held ? translate('email_format_error') : null}
        keyboardType="email-address"
        autoFocus={false}
        onChangeText={setText}
      />
    </FieldScreen>
  );
}

import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { TextField } from '@/ui/commons/TextField';
import { FieldScreen } from './FieldScreen';

const SHORTEST = 6;

export function ChangePasswordScreen() {
  const [password, setPassword] = useState<string>();
  const [repeated, setRepeated] = useState<string>();
  const isLongEnough = password !== undefined && password.length >= SHORTEST;
  const isRepeated = repeated === password;
  return (
    <FieldScreen title={translate('change_password.title')} changes={isLongEnough && isRepeated ? { password } : undefined}>
      <TextField
        title={translate('change_password.new_password')}
        value={password}
        placeholder={translate('change_password.new_password_hint')}
        error={password !== undefined && !isLongEnough ? translate('change_password.new_password_warning_hint') : null}
        secureTextEntry
        showMask
        autoFocus={false}
        onChangeText={setPassword}
      />
      <TextField
        title={translate('change_password.confirm_password')}
        value={repeated}
        placeholder={translate('change_password.confirm_password_hint')}
        error={repeated !== undefined && !isRepeated ? translate('change_password.confirm_password_not_match') : null}
        secureTextEntry
        showMask
        autoFocus={false}
        onChangeText={setRepeated}
      />
    </FieldScreen>
  );
}

import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { selectUser } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { TextField } from '@/ui/commons/TextField';
import { FieldScreen } from './FieldScreen';

export function ChangeNameScreen() {
  const held = useSelector(selectUser)?.name ?? '';
  const [name, setName] = useState(held);
  const typed = name.trim();
  const isEmptied = typed === '' && held !== '';
  return (
    <FieldScreen title={translate('change_name.title')} changes={typed ? { name: typed } : undefined}>
      <TextField
        title={translate('change_name.edit_name_title')}
        value={name}
        placeholder={held || translate('change_name.edit_name_title')}
        error={isEmptied ? translate('change_name.edit_name_error') : null}
        autoFocus={false}
        onChangeText={setName}
      />
    </FieldScreen>
  );
}

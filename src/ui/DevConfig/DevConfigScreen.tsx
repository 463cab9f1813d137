import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { build } from '@/platform/build';
import { showModal } from '@/platform/messages/actionSheet';
import { alert } from '@/platform/messages/alert';
import { getItem, type ItemKey, removeItems, setItem } from '@/platform/storage/storedItems';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Screen } from '@/ui/commons/Screen';
import { Switch } from '@/ui/commons/Switch';
import { Text } from '@/ui/commons/Text';
import { TextField } from '@/ui/commons/TextField';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { NetworkLog } from './NetworkLog';

const keys = ['apiHost', 'apiVersion', 'webViewUrl'] as const satisfies readonly ItemKey[];
const defaults = { apiHost: build.apiUrl, apiVersion: 'v3', webViewUrl: '' };

const example = `${new URL(build.apiUrl).hostname}:5000`;
const fields = [
  { key: 'apiHost', title: `API Host(ex: ${example})`, placeholder: example },
  { key: 'apiVersion', title: 'API Version', placeholder: 'v3' },
  { key: 'webViewUrl', title: 'Fixed WebView Url (ex: https://pages.zorbin.example:3030', placeholder: 'Link' },
] as const;

/** Lets a developer connect the app to another service. Only development builds have it. */
export function DevConfigScreen() {
  return build.environment === 'development' ? <DevConfigForm /> : <View />;
}

function DevConfigForm() {
  const [isBusy, setIsBusy] = useState(true);
  const [values, setValues] = useState(defaults);
  const [hasLogger, setHasLogger] = useState(false);

  useEffect(() => {
    Promise.all(keys.map(async (key) => [key, await getItem(key)] as const)).then((stored) => {
      setValues((held) => ({ ...held, ...Object.fromEntries(stored.filter(([, value]) => value)) }));
    });
    getItem('isEnableNetworkLogger').then((value) => {
      setHasLogger(Boolean(value));
      setIsBusy(false);
    });
  }, []);

  const save = async () => {
    setIsBusy(true);
    for (const key of keys) await (values[key] ? setItem(key, values[key]) : removeItems([key]));
    await (hasLogger ? setItem('isEnableNetworkLogger', 'true') : removeItems(['isEnableNetworkLogger']));
    setTimeout(() => setIsBusy(false), 1000);
    void alert({ title: 'Updated', message: 'Please Restart App!' });
  };

  return (
    <Screen
      title="Dev Config"
      buttons={isBusy ? <ActivityIndicator color={ColorPalette.MINT_400} style={styles.button} /> : <SaveButton onPress={save} />}
    >
      <ScrollView contentContainerStyle={styles.form}>
        {fields.map(({ key, title, placeholder }) => (
          <TextField
            key={key}
            title={title}
            placeholder={placeholder}
            value={values[key]}
            autoFocus={false}
            onChangeText={(text) => setValues({ ...values, [key]: text })}
          />
        ))}
        <Text title4Med GREY_700>
          Enable Network Logger
        </Text>
        <Switch value={hasLogger} onValueChange={setHasLogger} style={styles.start} />
        {hasLogger && (
          <OutlinedButton text="Network Logger" onPress={() => showModal(<NetworkLog />, { title: 'Network Logger', gestureEnabled: false })} />
        )}
      </ScrollView>
    </Screen>
  );
}

const SaveButton = ({ onPress }: { readonly onPress: () => void }) => (
  <Touchable style={styles.button} onPress={onPress}>
    <Text title4Med MINT_600>
      save
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { paddingHorizontal: 16, paddingVertical: 10 },
  form: { gap: 16, padding: 16 },
  start: { alignSelf: 'flex-start' },
});

import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type IdentityQuestion, identityDialogs } from '@/platform/vendors/identities';
import { Backdrop } from '@/ui/commons/Backdrop';
import { Icon } from '@/ui/commons/Icon';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useModalLayer } from '@/ui/commons/useModalLayer';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';
import { FACEBOOK_BLUE } from './LoginMethods';

const providers = {
  facebook: { name: 'Facebook', icon: 'LoginFacebook', color: FACEBOOK_BLUE },
  apple: { name: 'Apple', icon: 'LoginApple', color: ColorPalette.BLACK },
} as const;

/** Replaces the page on which Facebook or Apple signs the customer in. */
export function IdentityDialog() {
  const dialog = useSyncExternalStore(identityDialogs.subscribe, identityDialogs.getFirst);
  return dialog ? <People key={dialog.id} {...dialog.question} onAnswer={dialog.answer} /> : null;
}

function People({ provider, people, onAnswer }: IdentityQuestion & { readonly onAnswer: (personId: string | null) => void }) {
  const { name, icon, color } = providers[provider];
  const layer = useModalLayer(name);
  useStepBack(true, () => {
    onAnswer(null);
    return true;
  });
  // A link can take the login away, and the next one would begin with this question.
  useOnLeave(() => onAnswer(null));

  return (
    <View {...layer} style={styles.layer}>
      <Backdrop onPress={() => onAnswer(null)} />
      <View WHITE style={styles.card}>
        <View style={[styles.head, { backgroundColor: color }]}>
          <Icon name={icon} width={28} height={28} fill={ColorPalette.WHITE} />
          <Text title2Bold WHITE>
            {name}
          </Text>
        </View>
        {people.map((person) => (
          <Touchable key={person.id} onPress={() => onAnswer(person.id)} style={styles.person}>
            <View GREY_150 style={styles.face}>
              <Image source={person.picture} style={styles.picture} />
            </View>
            <View>
              <Text title3Med GREY_900>
                {person.name}
              </Text>
              <Text captionReg GREY_600>
                {person.hint}
              </Text>
            </View>
          </Touchable>
        ))}
        <Touchable onPress={() => onAnswer(null)} style={styles.cancel}>
          <Text title3Med GREY_600>
            {translate('common.cancel')}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: ColorPalette.BLACK_BACKGROUND_RGB,
  },
  card: { alignSelf: 'stretch', borderRadius: 16, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  face: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 34, height: 34 },
  cancel: { alignItems: 'center', padding: 18 },
});

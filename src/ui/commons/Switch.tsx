import { Switch as NativeSwitch, type SwitchProps } from 'react-native';
import { SwitchRoom } from './SwitchRoom';
import { ColorPalette } from './theme';

const { GREY_300, MINT_300, WHITE } = ColorPalette;
/** react-native-web has a property of its own for the knob of a switch that is on. */
const knob = { thumbColor: WHITE, activeThumbColor: WHITE };

/** `<Switch accessibilityLabel={title} value={isOn} onValueChange={setIsOn} />` */
export const Switch = (properties: SwitchProps) => (
  <SwitchRoom>
    <NativeSwitch {...knob} trackColor={{ true: MINT_300, false: GREY_300 }} ios_backgroundColor={GREY_300} {...properties} />
  </SwitchRoom>
);

import { NavigationService } from '@/navigation/NavigationService';
import { Icon, type IconProps } from './Icon';

/** The way out of a screen, in its bar. Over the screen before there is a cross. */
export const LeaveButton = ({
  name = 'Back',
  testID = name === 'Back' ? 'nav_back' : 'close_button',
  onPress = NavigationService.back,
  ...icon
}: IconProps) => <Icon {...icon} name={name} testID={testID} onPress={onPress} />;

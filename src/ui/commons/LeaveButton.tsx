import { NavigationService } from '@/navigation/NavigationService';
import { Icon, type IconProps } from './Icon';

/** The "back" button in the bar of a screen, or a cross for screens above the last one. */
export const LeaveButton = ({
  name = 'Back',
  testID = name === 'Back' ? 'nav_back' : 'close_button',
  onPress = NavigationService.back,
  ...icon
}: IconProps) => <Icon {...icon} name={name} testID={testID} onPress={onPress} />;

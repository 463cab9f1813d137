import { NavigationService } from '@/navigation/NavigationService';
import { Icon, type IconProps } from './Icon';

/** The way out of a screen, in its bar. Over the screen before there is a cross. */
export const LeaveButton = ({ name = 'Back', onPress = NavigationService.back, ...icon }: Omit<IconProps, 'testID'>) => (
  <Icon {...icon} name={name} testID={name === 'Back' ? 'nav_back' : 'close_button'} onPress={onPress} />
);

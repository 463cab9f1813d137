import type { ComponentType } from 'react';
import { createStack } from '@/app/navigators/createStack';
import { NavigationService } from '@/navigation/NavigationService';
import { onDialog } from '@/platform/messages/dialog';

const isDialogInFront = () => NavigationService.getCurrentScreenName() === 'ModalDialog';

onDialog((params) => {
  if (isDialogInFront()) NavigationService.navigate('ModalDialog', params);
  // Going back to a dialog that lies further below would close the screens above it.
  else NavigationService.push('ModalDialog', params);
  return isDialogInFront();
});

export const RootNavigator = createStack('Root') as ComponentType;

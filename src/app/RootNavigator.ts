import type { ComponentType } from 'react';
import { createStack } from '@/app/navigators/createStack';
import { NavigationService } from '@/navigation/NavigationService';
import { onDialog } from '@/platform/messages/dialog';

onDialog((params) => NavigationService.open('ModalDialog', params));

export const RootNavigator = createStack('Root') as ComponentType;

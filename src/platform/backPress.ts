import { onBackButton } from './backButton';

/** Takes the phone's back button before the navigators see it. Of several listeners the newest gets the press. */
export const onBackPress = (listener: () => void) =>
  onBackButton(() => {
    listener();
    return true;
  });

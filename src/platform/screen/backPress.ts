import { onBackButton } from './backButton';

/** Handles the phone's back button before the navigators do. Only the newest listener gets the press. */
export const onBackPress = (listener: () => void) =>
  onBackButton(() => {
    listener();
    return true;
  });

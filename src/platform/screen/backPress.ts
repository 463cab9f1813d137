import { onBackButton } from './backButton';

/** Handles the phone's back button before the navigators do. The newest listener that returns true gets the press. */
export const onBackPress = onBackButton;

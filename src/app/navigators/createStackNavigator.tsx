/** A stack of screens, drawn by the phone itself. */
export { createNativeStackNavigator as createStackNavigator } from '@react-navigation/native-stack';

/** The phone's native stack of screens. */
export { createNativeStackNavigator as createStackNavigator } from '@react-navigation/native-stack';

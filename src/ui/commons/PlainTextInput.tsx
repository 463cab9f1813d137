export { TextInput as PlainTextInput } from 'react-native';

/** Despite its name, a plain `View` that does not avoid the keyboard. */
export { View as KeyboardAvoidingView } from 'react-native';

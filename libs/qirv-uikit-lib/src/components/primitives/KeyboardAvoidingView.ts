/** The plain platform view: it leaves the keyboard alone. */
export { View as KeyboardAvoidingView } from 'react-native';

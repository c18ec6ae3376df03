import { Pressable } from 'react-native';

export { Pressable as ControlPressable };

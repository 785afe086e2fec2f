// A browser moves the focused field into view by itself.
export { View as KeyboardAvoider } from 'react-native';

import { TouchableOpacity } from 'react-native';

/** What a tab of a tab bar is tapped on. */
export const TabButton = TouchableOpacity;

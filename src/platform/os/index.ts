import { Platform } from 'react-native';

export const osIsIos = Platform.OS === 'ios';
export const osIsAndroid = !osIsIos;
export const isBrowser = false;

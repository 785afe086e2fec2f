import type { ViewStyle } from 'react-native';
import { isBrowser } from '@/platform/os';

/** A CSS-only style, which React Native's types don't know. Undefined on phones. */
export const browserStyle = (style: object) => (isBrowser ? (style as ViewStyle) : undefined);

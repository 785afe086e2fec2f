import type { ViewStyle } from 'react-native';
import { isBrowser } from '@/platform/os';

/** A style that only browsers know; the toolkit's types don't. */
export const browserStyle = (style: object) => (isBrowser ? (style as ViewStyle) : undefined);

import { hide } from 'expo-splash-screen';
import type { HideSplash } from './types';

export const hideSplash: HideSplash = () => hide();

import { hide } from 'expo-splash-screen';
import type { HideSplash } from './splash.types';

export const hideSplash: HideSplash = () => hide();

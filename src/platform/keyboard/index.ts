// biome-ignore lint/style/noRestrictedImports: Only its state is read.
import { Keyboard as System, TextInput } from 'react-native';
import type { Keyboard } from './types';

export const keyboard: Keyboard = {
  dismiss: () => System.dismiss(),
  hasFocusedField: () => !!TextInput.State.currentlyFocusedInput(),
  onHide: listener => System.addListener('keyboardDidHide', listener),
};

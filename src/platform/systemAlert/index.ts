import { Alert } from 'react-native';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, text, buttons) => Alert.alert(title, text, buttons);

import { KeyboardAvoidingView, type ViewProps } from 'react-native';

// Android draws edge to edge and no longer resizes the window, so both systems need the padding.
export const KeyboardAvoider = (props: ViewProps) => <KeyboardAvoidingView behavior="padding" {...props} />;

import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { osIsIos } from '../os';

let current = { content: 'dark' as 'dark' | 'light', hidden: false };
let onChange: (() => void) | undefined;

export const setScreenStyle = (change: Partial<typeof current>) => {
  current = { ...current, ...change };
  onChange?.();
};

const subscribe = (listener: () => void) => {
  onChange = listener;
  return () => void (onChange = undefined);
};

/**
 * Belongs around the root stack. On iOS react-native-screens lets the innermost of its screens that has a style
 * decide on the status bar, and React Native's `StatusBar` only inside a modal. The stacks' own screens have none.
 */
export const StatusBarScreen = ({ children }: { children: ReactNode }) => {
  const { content, hidden } = useSyncExternalStore(subscribe, () => current);
  if (!osIsIos) return children;
  return (
    <ScreenContainer style={styles.container}>
      <Screen
        activityState={2}
        statusBarStyle={content}
        statusBarHidden={hidden}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Screen>
    </ScreenContainer>
  );
};

const styles = StyleSheet.create({ container: { flex: 1 } });

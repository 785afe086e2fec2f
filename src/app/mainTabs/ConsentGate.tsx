import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/os';
import { selectHasConsent, useAppSelector } from '@/store/selectors';
import { Colors } from '@/theme/colors';

/**
 * Until the privacy terms are accepted, the children lie under a mask and take neither taps nor focus. The mask
 * is part of the first render; `dialog` may arrive later.
 */
export const ConsentGate = ({ dialog, children }: { dialog: ReactNode; children: ReactNode }) => {
  const isLocked = !useAppSelector(selectHasConsent);
  return (
    <>
      <View style={styles.content} {...(isLocked && locked)}>
        {children}
      </View>
      {isLocked && (
        <View style={styles.mask} testID="consent-mask">
          {dialog}
        </View>
      )}
    </>
  );
};

// In browsers `inert` blocks the keyboard and screen readers too; phones ignore it.
const locked = { inert: true, pointerEvents: 'none', 'aria-hidden': !isBrowser } as const;

const styles = StyleSheet.create({
  content: { flex: 1 },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: Colors.MASK },
});

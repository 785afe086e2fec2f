import { StyleSheet } from 'react-native';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';

const page = { flex: 1, backgroundColor: CommonStyle.white };

export const webPageStyles = StyleSheet.create({
  page,
  /** Reaches down to the edge of the screen, so it leaves the home indicator its place. */
  pageAboveAll: { ...page, paddingBottom: screen.isNotchedIphone ? 30 : screen.bottomInset },
  tab: { ...page, paddingBottom: 10 },
});

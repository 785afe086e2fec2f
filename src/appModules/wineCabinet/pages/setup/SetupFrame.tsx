import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { CabinetPage } from '../../components/CabinetPage';
import { NoScreenCabinetPicture } from '../../components/NoScreenCabinetPicture';
import { Colors } from '../../constants/CabinetColors';

/** What the set-up pages share: the cabinet's picture and a caption above their content. */
export const SetupFrame = ({
  title,
  caption,
  children,
}: {
  title: string;
  caption: string;
  children: ReactNode;
}) => (
  <CabinetPage title={title} avoidKeyboard>
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <NoScreenCabinetPicture />
      <Text style={styles.caption}>{caption}</Text>
      {children}
    </ScrollView>
  </CabinetPage>
);

export const setupStyles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.gray40,
  },
  name: { flex: 1, fontSize: 15, color: Colors.whiteD1 },
  action: { marginTop: 40 },
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  caption: { marginVertical: 8, fontSize: 14, color: Colors.gray888 },
});

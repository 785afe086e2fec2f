import { StyleSheet } from 'react-native';
import { Colors } from '../../constants/CabinetColors';

export const intakeStyles = StyleSheet.create({
  content: { padding: 20, gap: 24 },
  text: { fontSize: 15, lineHeight: 24, color: Colors.whiteD1 },
  heading: { fontSize: 17, color: Colors.whiteD1, textAlign: 'center' },
  stress: { fontWeight: 'bold', color: Colors.gold },
  buttons: { flexDirection: 'row', gap: 15 },
  half: { flex: 1 },
});

import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '@/components/text';
import type { RootPageProps } from '@/utils/navigation/rootParams';
import { routes } from '../routes';

/** The first screen: for now a plain list of every route. */
export default function AppMainTabContainer({ navigation }: RootPageProps<'AppMainTabContainer'>) {
  return (
    <ScrollView style={styles.page}>
      <Text style={styles.title}>澄醴阁</Text>
      {Object.keys(routes).map(routeName => (
        <TouchableOpacity
          key={routeName}
          onPress={() => navigation.open({ routeName, params: { from: 'list' } })}
        >
          <Text style={styles.row}>{routeName}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  title: { fontSize: 22, margin: 16 },
  row: { paddingHorizontal: 16, paddingVertical: 12, fontSize: 15 },
});

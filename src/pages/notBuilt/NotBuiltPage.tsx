import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackContext } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { RootNavigation } from '@/navigation/rootParams';
import { CommonStyle } from '@/theme/CommonStyle';

/** Stands where a page is still to come: it says so, names what it was opened with, and leads back. */
export default function NotBuiltPage({
  navigation,
  params,
}: {
  navigation: Pick<RootNavigation, 'routeName'>;
  params: object;
}) {
  const goBack = useContext(BackContext);
  return (
    <View style={styles.page}>
      <Button style={styles.back} onPress={goBack}>
        <Text style={styles.backText}>‹ 返回</Text>
      </Button>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>此页面尚未开放</Text>
        <Text style={styles.route} testID="route-name">
          {navigation.routeName}
        </Text>
        <Text style={styles.params} testID="route-params">
          {JSON.stringify(params, null, 2)}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CommonStyle.white },
  back: { height: 44, justifyContent: 'center', paddingHorizontal: 14, alignSelf: 'flex-start' },
  backText: { fontSize: 16 },
  content: { padding: 24, alignItems: 'center' },
  title: { fontSize: 18, marginTop: 60, marginBottom: 10 },
  route: { fontSize: 14, color: CommonStyle.gray888 },
  params: { fontSize: 12, color: CommonStyle.gray888, marginTop: 16, alignSelf: 'stretch' },
});

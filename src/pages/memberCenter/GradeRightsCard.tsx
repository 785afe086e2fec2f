import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import crown from '@/img/vrtitico.png';
import type { CustomNavigate } from '@/navigation/NavigationUtil';
import type { GradeRights } from '@/store/accountIndex/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { useAccount } from './memberStores';

/** What the member's grade brings. */
export const GradeRightsCard = ({ customNavigate }: { customNavigate: CustomNavigate }) => {
  const { gradeRights } = useAccount();
  if (!gradeRights?.items?.length) return null;
  const open = ({ pageName, pageParams, url, hideNavBar }: GradeRights['items'][number]) => {
    const trace = { traceRoute: 'gradeRights/' };
    if (!ExtraUtil.isNullStr(pageName)) customNavigate(pageName, pageParams ?? undefined, trace);
    else if (!ExtraUtil.isNullStr(url))
      customNavigate('WebViewPage', { url, title: '', showNavBar: !hideNavBar }, trace);
  };
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Image source={crown} style={styles.crown} />
        <Text style={styles.titleText}>{gradeRights.title}</Text>
      </View>
      <View style={styles.items}>
        {gradeRights.items.map((item, index) => (
          <TouchableOpacity
            key={index}
            style={[styles.item, index > 0 && styles.divided]}
            accessibilityRole="button"
            onPress={() => open(item)}
          >
            <Text style={[styles.text, { color: item.TextColor || CommonStyle.white }]}>{item.content}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 10,
    paddingVertical: 14,
    borderRadius: 8,
    backgroundColor: '#3d2a24',
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  crown: { width: 16, height: 16, marginRight: 6 },
  titleText: { fontSize: 15, fontWeight: 'bold', color: '#f6dfae' },
  items: { marginTop: 12, flexDirection: 'row' },
  item: { flex: 1, paddingHorizontal: 4, alignItems: 'center' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: 'rgba(246, 223, 174, 0.35)' },
  text: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
});

import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import crown from '@/img/vrtitico.png';
import type { PageOpener } from '@/navigation/pageNavigator';
import type { GradeRights } from '@/store/accountIndex/records';
import { selectAccount, useAppSelector } from '@/store/selectors';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

/** The benefits of the member's grade. */
export const GradeRightsCard = ({ nav }: { nav: PageOpener }) => {
  const { gradeRights } = useAppSelector(selectAccount);
  if (!gradeRights?.items?.length) return null;
  const open = ({ pageName, pageParams, url, hideNavBar }: GradeRights['items'][number]) => {
    const trace = { traceRoute: 'gradeRights/' };
    if (!ExtraUtil.isNullStr(pageName))
      nav.open({ routeName: pageName, params: pageParams ?? undefined }, trace);
    else if (!ExtraUtil.isNullStr(url))
      nav.navigate('WebViewPage', { url, title: '', showNavBar: !hideNavBar }, trace);
  };
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Image source={crown} style={styles.crown} />
        <Text style={styles.titleText}>{gradeRights.title}</Text>
      </View>
      <View style={styles.items}>
        {gradeRights.items.map((item, index) => (
          <Button
            guard="main"
            key={index}
            style={[styles.item, index > 0 && styles.divided]}
            onPress={() => open(item)}
          >
            <Text style={[styles.text, { color: item.TextColor || CommonStyle.white }]}>{item.content}</Text>
          </Button>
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
    backgroundColor: accents.rightsCard,
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  crown: { width: 16, height: 16, marginRight: 6 },
  titleText: { fontSize: 15, fontWeight: 'bold', color: accents.rightsTitle },
  items: { marginTop: 12, flexDirection: 'row' },
  item: { flex: 1, paddingHorizontal: 4, alignItems: 'center' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: accents.rightsDivider },
  text: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
});

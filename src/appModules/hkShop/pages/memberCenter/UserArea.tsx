import { StyleSheet, View } from 'react-native';
import { GradeBar } from '@/components/member/GradeBar';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import type { PageOpener } from '@/navigation/pageNavigator';
import { selectAccount, useAppSelector } from '@/store/selectors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { ColorInfo, getUserVipName } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { selectHKLoginSubject, selectIsHKLoggedIn } from '../../utils/hkLogin';
import { HKAvatar } from './HKAvatar';
import { inDollars } from './inDollars';

/** Who is logged in here, and the grade of the main shop's member. */
export const UserArea = ({ navigation, home }: { navigation: HKNavigation; home: PageOpener }) => {
  const isLoggedIn = useAppSelector(selectIsHKLoggedIn);
  const { nickName, username, account } = useAppSelector(selectHKLoginSubject);
  const model = useAppSelector(state => selectAccount(state).UserGradeModel);
  const grades = isLoggedIn && model ? inDollars(model) : undefined;
  const next = model?.howMuchToNextGradeTextDes;
  const openRights = () =>
    home.navigate('WebViewPage', { url: next?.url, title: next?.title || '会员权益', showNavBar: true });

  return (
    <View style={styles.area}>
      <View style={styles.person}>
        <HKAvatar size={60} />
        {isLoggedIn ? (
          <View style={styles.details}>
            <View style={styles.line}>
              <Text style={styles.name} numberOfLines={1}>
                {nickName || username}
              </Text>
              <Text style={styles.rank} numberOfLines={1}>
                {account?.accountRankName || getUserVipName(account?.accountRankType ?? undefined)}
              </Text>
            </View>
            {!!grades?.spent && <HtmlText html={grades.spent} style={styles.amount} />}
            {!!grades?.missing && (
              <Button guard="hk" disabled={!ExtraUtil.isHttpStartUrl(next?.url)} onPress={openRights}>
                <HtmlText html={grades.missing} style={styles.amount} />
              </Button>
            )}
          </View>
        ) : (
          <View style={styles.line}>
            <TextButton
              guard="hk"
              text="登录"
              style={styles.link}
              onPress={() => navigation.navigate('Login')}
            />
            <Text style={styles.link}>|</Text>
            <TextButton
              guard="hk"
              text="注册"
              style={styles.link}
              onPress={() => navigation.navigate('Register')}
            />
          </View>
        )}
      </View>
      {grades && grades.gradeList.length > 1 && (
        <GradeBar
          gradeList={grades.gradeList}
          gradePercentageValue={model?.gradePercentageValue ?? 0}
          nav={home}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { paddingVertical: 18, backgroundColor: ColorInfo.bgred },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 18 },
  details: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: ColorInfo.white },
  rank: { flexShrink: 0, fontSize: 12, color: ColorInfo.plusText },
  amount: { fontSize: 12, color: ColorInfo.white },
  link: { paddingVertical: 12, fontSize: 17, color: ColorInfo.white },
});

import { Image, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/member/Avatar';
import { GradeBar } from '@/components/member/GradeBar';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { UrlUtil } from '@/config/UrlUtil';
import background from '@/img/memberHeader.jpg';
import type { PageNavigator } from '@/navigation/pageNavigator';
import { selectAccount, selectLoginRoute, useAppSelector } from '@/store/selectors';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

interface Props {
  nav: PageNavigator;
}

/** The member's avatar, name, grade and points. */
export const MemberHeader = ({ nav }: Props) => {
  const { LoginState, UserInfo, UserGradeModel } = useAppSelector(selectAccount);
  const openInformation = () =>
    nav.navigate(
      'WebViewPage',
      {
        url: `${UrlUtil.getAppBaseUrl()}/account/info`,
        title: '个人信息',
        showNavBar: true,
        needLogin: true,
        noDirectEnter: true,
      },
      { remark: '点击个人中心头像' },
    );
  return (
    <View style={styles.header}>
      <Image source={background} resizeMode="cover" style={styles.background} />
      <View style={styles.person}>
        <Button guard="main" label="个人信息" onPress={openInformation}>
          <Avatar
            source={LoginState ? UserInfo.AvatavrPictureUrl : undefined}
            size={62}
            style={styles.avatar}
          />
        </Button>
        <View style={styles.details}>{LoginState ? <Member nav={nav} /> : <LoginButton nav={nav} />}</View>
      </View>
      {LoginState && UserGradeModel && UserGradeModel.gradeList?.length > 1 && (
        <GradeBar {...UserGradeModel} nav={nav} />
      )}
    </View>
  );
};

const LoginButton = ({ nav }: Props) => {
  const loginRoute = useAppSelector(selectLoginRoute);
  return (
    <Button
      guard="main"
      style={styles.login}
      onPress={() =>
        nav.navigate(loginRoute, undefined, {
          remark: '点击个人中心登陆/注册按钮',
        })
      }
    >
      <Text style={styles.name}>点击登录/注册</Text>
      <Iconfont name="icon-arrow-right" size={16} color={CommonStyle.white} />
    </Button>
  );
};

const Member = ({ nav }: Props) => {
  const { UserInfo, IsCompany, UserGradeModel } = useAppSelector(selectAccount);
  const { NickName, GradeName, GradeNameCanClick } = UserInfo;
  const { amountTextDes, howMuchToNextGradeTextDes: next } = UserGradeModel ?? {};
  const [path, title] = IsCompany ? ['companyInfo', '企业信息'] : ['mygrade', '会员权益'];
  return (
    <>
      <View style={styles.firstLine}>
        <Text style={[styles.name, styles.shrinking]} numberOfLines={1}>
          {NickName}
        </Text>
        <PointsStrip nav={nav} />
      </View>
      {!ExtraUtil.isNullStr(GradeName) && (
        <Button
          guard="main"
          style={styles.grade}
          disabled={!GradeNameCanClick}
          onPress={() =>
            nav.navigate(
              'WebViewPage',
              { url: `${UrlUtil.getAppBaseUrl()}/account/${path}`, title, showNavBar: true },
              { remark: '点击个人中心会员等级' },
            )
          }
        >
          <Iconfont name="icon-vip-rights" size={12} color={GOLD} />
          <Text style={styles.gradeName}>{GradeName}</Text>
          {GradeNameCanClick && <Iconfont name="icon-arrow-right" size={10} color={GOLD} />}
        </Button>
      )}
      {!ExtraUtil.isNullStr(amountTextDes) && (
        <HtmlText html={amountTextDes} style={styles.amount} tagStyles={golden} />
      )}
      {next && !ExtraUtil.isNullStr(next.text) && (
        <Button
          guard="main"
          disabled={!ExtraUtil.isHttpStartUrl(next.url)}
          onPress={() =>
            nav.navigate('WebViewPage', {
              url: next.url,
              title: next.title || '会员权益',
              showNavBar: true,
            })
          }
        >
          <HtmlText html={next.text} style={styles.amount} tagStyles={golden} />
        </Button>
      )}
    </>
  );
};

/** The member's points, on the right edge. */
const PointsStrip = ({ nav }: Props) => {
  const { jifenAdModel } = useAppSelector(selectAccount);
  if (!jifenAdModel || ExtraUtil.isNullStr(jifenAdModel.content)) return null;
  const { content, url, PageName, PageParams, showNavBar, rightIconColor } = jifenAdModel;
  const open = () => {
    if (ExtraUtil.isNullStr(url)) return;
    nav.open({
      routeName: PageName || 'WebViewPage',
      params: PageParams ?? { url, title: '', showNavBar: !!showNavBar },
    });
  };
  return (
    <Button guard="main" style={styles.points} onPress={open}>
      <Iconfont name="icon-points" size={13} color={GOLD} />
      <HtmlText html={content} style={styles.pointsText} tagStyles={golden} />
      <Iconfont name="icon-arrow-right" size={11} color={rightIconColor || accents.plusGold} />
    </Button>
  );
};

const GOLD = accents.memberGold;
const golden = { b: { color: GOLD }, strong: { color: GOLD } };

const styles = StyleSheet.create({
  header: { paddingTop: 18, paddingBottom: 30, overflow: 'hidden', backgroundColor: CommonStyle.bgred },
  // Taller than the header, which clips it.
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: undefined,
    aspectRatio: 430 / 320,
  },
  person: { flexDirection: 'row' },
  avatar: { marginLeft: 15, borderWidth: 2, borderColor: accents.white70 },
  details: { flex: 1, minHeight: 62, marginLeft: 12, justifyContent: 'center' },
  login: { flexDirection: 'row', alignItems: 'center' },

  firstLine: { height: 26, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontSize: 18, fontWeight: 'bold', color: CommonStyle.white },
  shrinking: { flexShrink: 1 },
  grade: {
    height: 20,
    marginVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: accents.memberChip,
  },
  gradeName: { marginHorizontal: 4, fontSize: 12, color: GOLD },
  amount: { marginTop: 2, marginRight: 15, fontSize: 12, color: accents.white85 },

  points: {
    height: 26,
    marginLeft: 10,
    paddingLeft: 9,
    paddingRight: 6,
    borderTopLeftRadius: 13,
    borderBottomLeftRadius: 13,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: accents.memberChip,
  },
  pointsText: { marginHorizontal: 4, fontSize: 12, color: CommonStyle.white },
});

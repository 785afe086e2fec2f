import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { UrlUtil } from '@/config/UrlUtil';
import background from '@/img/memberHeader.jpg';
import type { CustomNavigate } from '@/navigation/NavigationUtil';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Avatar } from './Avatar';
import { GradeBar } from './GradeBar';
import { useAccount, useMemberStore } from './memberStores';

interface Props {
  customNavigate: CustomNavigate;
}

/** Who is logged in and how far up the ladder of grades they are. */
export const MemberHeader = ({ customNavigate }: Props) => {
  const { LoginState, UserInfo, UserGradeModel } = useAccount();
  const openInformation = () =>
    customNavigate(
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
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="个人信息" onPress={openInformation}>
          <Avatar
            source={LoginState ? UserInfo.AvatavrPictureUrl : undefined}
            size={62}
            style={styles.avatar}
          />
        </TouchableOpacity>
        <View style={styles.facts}>
          {LoginState ? (
            <Member customNavigate={customNavigate} />
          ) : (
            <LoginButton customNavigate={customNavigate} />
          )}
        </View>
      </View>
      {LoginState && UserGradeModel && UserGradeModel.gradeList?.length > 1 && (
        <GradeBar {...UserGradeModel} customNavigate={customNavigate} />
      )}
    </View>
  );
};

const LoginButton = ({ customNavigate }: Props) => {
  const byOneKey = useMemberStore(({ appCoreStore }) => appCoreStore.isEnableShanYanSdk);
  return (
    <TouchableOpacity
      style={styles.login}
      accessibilityRole="button"
      onPress={() =>
        customNavigate(byOneKey ? 'OneKeyLogin' : 'SmsLogin', undefined, {
          remark: '点击个人中心登陆/注册按钮',
        })
      }
    >
      <Text style={styles.name}>点击登录/注册</Text>
      <Iconfont name="icon-arrow-right" size={16} color={CommonStyle.white} />
    </TouchableOpacity>
  );
};

const Member = ({ customNavigate }: Props) => {
  const { UserInfo, IsCompany, UserGradeModel } = useAccount();
  const { NickName, GradeName, GradeNameCanClick } = UserInfo;
  const { amountTextDes, howMuchToNextGradeTextDes: next } = UserGradeModel ?? {};
  const [path, title] = IsCompany ? ['companyInfo', '企业信息'] : ['mygrade', '会员权益'];
  return (
    <>
      <View style={styles.firstLine}>
        <Text style={[styles.name, styles.shrinking]} numberOfLines={1}>
          {NickName}
        </Text>
        <PointsStrip customNavigate={customNavigate} />
      </View>
      {!ExtraUtil.isNullStr(GradeName) && (
        <TouchableOpacity
          style={styles.grade}
          accessibilityRole="button"
          disabled={!GradeNameCanClick}
          onPress={() =>
            customNavigate(
              'WebViewPage',
              { url: `${UrlUtil.getAppBaseUrl()}/account/${path}`, title, showNavBar: true },
              { remark: '点击个人中心会员等级' },
            )
          }
        >
          <Iconfont name="icon-vip-rights" size={12} color={GOLD} />
          <Text style={styles.gradeName}>{GradeName}</Text>
          {GradeNameCanClick && <Iconfont name="icon-arrow-right" size={10} color={GOLD} />}
        </TouchableOpacity>
      )}
      {!ExtraUtil.isNullStr(amountTextDes) && (
        <HtmlText html={amountTextDes} style={styles.amount} tagStyles={golden} />
      )}
      {next && !ExtraUtil.isNullStr(next.text) && (
        <TouchableOpacity
          disabled={!ExtraUtil.isHttpStartUrl(next.url)}
          onPress={() =>
            customNavigate('WebViewPage', {
              url: next.url,
              title: next.title || '会员权益',
              showNavBar: true,
            })
          }
        >
          <HtmlText html={next.text} style={styles.amount} tagStyles={golden} />
        </TouchableOpacity>
      )}
    </>
  );
};

/** A tab on the right edge that tells of the member's points. */
const PointsStrip = ({ customNavigate }: Props) => {
  const { jifenAdModel } = useAccount();
  if (!jifenAdModel || ExtraUtil.isNullStr(jifenAdModel.content)) return null;
  const { content, url, PageName, PageParams, showNavBar, rightIconColor } = jifenAdModel;
  const open = () => {
    if (ExtraUtil.isNullStr(url)) return;
    customNavigate(PageName || 'WebViewPage', PageParams ?? { url, title: '', showNavBar: !!showNavBar });
  };
  return (
    <TouchableOpacity style={styles.points} accessibilityRole="button" onPress={open}>
      <Iconfont name="icon-points" size={13} color={GOLD} />
      <HtmlText html={content} style={styles.pointsText} tagStyles={golden} />
      <Iconfont name="icon-arrow-right" size={11} color={rightIconColor || '#f6d563'} />
    </TouchableOpacity>
  );
};

const GOLD = '#fbdf9c';
const golden = { b: { color: GOLD }, strong: { color: GOLD } };

const styles = StyleSheet.create({
  header: { paddingTop: 18, paddingBottom: 30, overflow: 'hidden', backgroundColor: CommonStyle.bgred },
  // Higher than any header, which shows as much of it as there is room for.
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: undefined,
    aspectRatio: 430 / 320,
  },
  person: { flexDirection: 'row' },
  avatar: { marginLeft: 15, borderWidth: 2, borderColor: 'rgba(255, 255, 255, 0.7)' },
  facts: { flex: 1, minHeight: 62, marginLeft: 12, justifyContent: 'center' },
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
    backgroundColor: 'rgba(60, 8, 22, 0.35)',
  },
  gradeName: { marginHorizontal: 4, fontSize: 12, color: GOLD },
  amount: { marginTop: 2, marginRight: 15, fontSize: 12, color: 'rgba(255, 255, 255, 0.85)' },

  points: {
    height: 26,
    marginLeft: 10,
    paddingLeft: 9,
    paddingRight: 6,
    borderTopLeftRadius: 13,
    borderBottomLeftRadius: 13,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(60, 8, 22, 0.35)',
  },
  pointsText: { marginHorizontal: 4, fontSize: 12, color: CommonStyle.white },
});

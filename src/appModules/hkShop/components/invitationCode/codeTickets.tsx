import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { clipboard } from '@/platform/clipboard';
import { ColorInfo } from '@/theme/hkColors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { getHKImgsFile } from '../../data/hkImgs';
import type { HKCodeProduct, HKInvitationCode } from '../../store/invitationCode/types';
import { formatPeriod } from '../../utils/formatTime';

interface Props {
  data: HKInvitationCode;
}

interface EffectiveProps extends Props {
  /** Called once the code is on the clipboard. */
  showToast: (code: string) => void;
  onShowWineList: (code: string, wines: HKCodeProduct[]) => void;
}

export const EffectiveCode = ({ data, showToast, onShowWineList }: EffectiveProps) => {
  const wines = winesOf(data);
  const code = String(data.code ?? '');
  const names = wines.map(({ name }) => `${name ?? ''}${wines.length > 1 ? '、 ' : ''}`).join('');
  const copy = () =>
    clipboard.write(code).then(
      () => showToast(code),
      () => NoticeUtil.showToast({ text: '复制失败' }),
    );
  return (
    <Ticket
      action={
        <TextButton
          text="复制"
          activeOpacity={0.6}
          containerStyle={styles.copy}
          style={styles.copyText}
          onPress={copy}
        />
      }
    >
      <Button
        style={styles.upper}
        activeOpacity={0.6}
        guard="hk"
        disabled={!wines.length}
        onPress={() => onShowWineList(code, wines)}
      >
        <Details data={data}>
          <Text style={[styles.text, styles.names]} numberOfLines={1}>
            {names || '暂无酒款'}
          </Text>
          <Text style={[styles.text, styles.dark]}>专用</Text>
        </Details>
        <Iconfont name="icon-arrow-right" size={22} color={ColorInfo.gray9} />
      </Button>
    </Ticket>
  );
};

export const UsedCode = ({ data }: Props) => <SpentCode data={data} stamp="used" />;

export const ExpiredCode = ({ data }: Props) => <SpentCode data={data} stamp="expired" />;

const winesOf = ({ codePlan }: HKInvitationCode) => codePlan?.codeSaleProductOrAccountVoList ?? [];

const SpentCode = ({ data, stamp }: Props & { stamp: 'used' | 'expired' }) => {
  const names = winesOf(data)
    .map(({ name }) => `[ ${name ?? ''} ]`)
    .join(' ');
  return (
    <Ticket isSpent>
      <View style={styles.upper}>
        <Details data={data} isSpent>
          {!!names && (
            <ScrollView horizontal style={styles.scroller} showsHorizontalScrollIndicator={false}>
              <Text style={styles.text}>{names}</Text>
            </ScrollView>
          )}
          <Text style={styles.text}>{names ? '专用' : '暂无酒款可用'}</Text>
        </Details>
      </View>
      <Image source={getHKImgsFile(stamp)} style={styles.stamp} />
    </Ticket>
  );
};

interface PartProps {
  isSpent?: boolean;
  children: ReactNode;
}

const Details = ({ data: { code, codePlan }, isSpent, children }: Props & PartProps) => (
  <View style={styles.details}>
    <Text style={[styles.code, !isSpent && styles.dark]} numberOfLines={1}>
      邀请码 : {code}
    </Text>
    <View style={styles.wines}>{children}</View>
    {!!codePlan?.startTime && (
      <Text style={[styles.period, !isSpent && styles.light]}>
        有效期 : {formatPeriod(codePlan.startTime, codePlan.endTime)}
      </Text>
    )}
  </View>
);

const DASH_STEP = 11;

const Ticket = ({ isSpent, action, children }: PartProps & { action?: ReactNode }) => {
  // Phones can't dash a single border.
  const dashes = [...Array(Math.floor((useWindowDimensions().width - 52) / DASH_STEP)).keys()];
  return (
    <View style={[styles.card, isSpent && styles.spent]}>
      {children}
      <View style={styles.rule}>
        {dashes.map(dash => (
          <View key={dash} style={[styles.dash, isSpent && styles.darkDash]} />
        ))}
        <View style={[styles.notch, styles.leftNotch]} />
        <View style={[styles.notch, styles.rightNotch]} />
      </View>
      <View style={styles.lower}>
        <Text style={styles.text}>复制邀请码转赠给好友</Text>
        {action}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: 15,
    marginHorizontal: 15,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  spent: { borderColor: ColorInfo.grayE3, backgroundColor: ColorInfo.grayE3 },
  upper: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20, paddingHorizontal: 15 },
  details: { flex: 1, gap: 6 },
  code: { fontSize: 16, color: ColorInfo.gray6 },
  wines: { flexDirection: 'row', gap: 5 },
  scroller: { flexGrow: 0 },
  text: { fontSize: 14, color: ColorInfo.gray6 },
  names: { flexShrink: 1, color: ColorInfo.bgred },
  dark: { flexShrink: 0, color: ColorInfo.black3 },
  light: { color: ColorInfo.gray9 },
  period: { fontSize: 12, color: ColorInfo.gray6 },
  rule: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  dash: { width: 2, height: 2, backgroundColor: ColorInfo.grayE6 },
  darkDash: { backgroundColor: ColorInfo.grayb },
  notch: {
    position: 'absolute',
    top: -10,
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: ColorInfo.bgf1f2f3,
  },
  leftNotch: { left: -12 },
  rightNotch: { right: -12 },
  lower: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
  copy: { paddingHorizontal: 15, paddingVertical: 8, borderRadius: 3, backgroundColor: ColorInfo.bgf1f2f3 },
  copyText: { fontSize: 13, color: ColorInfo.black3 },
  stamp: { position: 'absolute', top: -13, right: 15, width: 60, height: 60 },
});

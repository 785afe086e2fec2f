import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { Text, TextInput } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { UrlUtil } from '@/config/UrlUtil';
import type { RootNavigation } from '@/navigation/rootParams';
import { ExtraUtil } from '@/utils/ExtraUtil';
import {
  ACTIONTYPE_LOGINBACK,
  ColorInfo,
  isNumStr,
  PriceBadge,
  requstFailToastString,
} from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { isSuccess } from '../../store/kit/replies';
import { checkCodeStartCreater } from '../../store/newOrder/actions';
import type { HKPopupDetails, HKSaleProduct, PriceNoteModel } from '../../store/product/types';
import { isHKLoggedIn } from '../../utils/hkLogin';
import { roundToCents } from '../../utils/roundToCents';
import { openWebLink } from './openWebLink';
import { CodeSalePrices, SalePrice } from './priceBlocks';
import { isDirectPurchase } from './purchaseRules';
import { scoreText } from './scoreText';
import { Chip, LabelledRow } from './sections/sectionParts';

export interface HKProductBaseInfoHandle {
  buyWineWithCode(): void;
}

interface Props {
  ref: Ref<HKProductBaseInfoHandle>;
  data: HKSaleProduct;
  invitationCode?: string | number;
  navigation: HKNavigation;
  homeNavigation: RootNavigation;
  /** Loads another vintage in place. */
  refresh: (vintage: { id: number }) => void;
  showToast: (text: string) => void;
  setActionType_loginBack: (action: string) => void;
  /** The points that this member earns with one bottle. */
  points: number;
  explainPoints: () => void;
  explainRanks: () => void;
  /** Gets a code that the server has accepted. */
  buyWineWithCode: (code: string) => void;
  setCommonPopupModalStateAndOpen: (details: HKPopupDetails) => void;
}

/** Names, scores, vintages and prices: the block below the pictures. */
export const HKProductBaseInfo = ({ ref, data, navigation, homeNavigation, ...page }: Props) => {
  const dispatch = useDispatch();
  const [code, setCode] = useState(String(page.invitationCode ?? ''));

  // A code from the route may hold letters, and deleting from it must still work.
  const onCodeInputChanged = (text: string) => {
    const isDeletion = text.length < code.length && [...text].every(char => code.includes(char));
    if (isNumStr(text) || isDeletion) setCode(text);
  };

  const buyWineWithCode = () => {
    page.setActionType_loginBack(
      isHKLoggedIn() ? ACTIONTYPE_LOGINBACK.noAction : ACTIONTYPE_LOGINBACK.buyWineWithCode,
    );
    if (!isHKLoggedIn()) return navigation.navigate('Login');
    dispatch(
      checkCodeStartCreater({
        productId: data.id,
        code,
        quota: 1,
        callBack: reply =>
          isSuccess(reply)
            ? page.buyWineWithCode(code)
            : page.showToast(reply.message || requstFailToastString.requstNetError),
      }),
    );
  };
  useImperativeHandle(ref, () => ({ buyWineWithCode }));

  const openNote = ({ showPopupDetails, popupDetails, url, hideNavBar }: PriceNoteModel) =>
    showPopupDetails && popupDetails
      ? page.setCommonPopupModalStateAndOpen(popupDetails)
      : openWebLink(homeNavigation, url, hideNavBar);
  const priceNote = (note?: PriceNoteModel | null) =>
    note && <Note html={note.content} onPress={() => openNote(note)} />;
  const openActivity = () =>
    navigation.navigate('WebViewPage', {
      webViewNotIntercept: true,
      url: data.feedbackActiveUrl || `${UrlUtil.getHKShopBaseUrl()}/feedBackActivite?notintercept=true`,
      title: '',
      showNavBar: false,
    });

  const scores = data.ratingAgencys
    ?.slice(0, 3)
    .map(({ enName, miScore, maScore }) => scoreText(enName, miScore, maScore));
  const tipDetails = data.vipUserTipModel?.popupDetails;
  return (
    <View style={styles.block}>
      <NameLine data={data} />
      {!!data.productNameEn && <Text style={styles.nameEn}>{data.productNameEn}</Text>}
      {!!data.recommand && (
        <Text style={styles.text}>
          <Text style={[styles.text, styles.red]}>推 荐 : </Text>
          {data.recommand}
        </Text>
      )}
      {!!scores?.length && (
        <LabelledRow label="评分">
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            <Text style={styles.text}>{scores.join(' ')}</Text>
          </ScrollView>
        </LabelledRow>
      )}
      {!!data.groupVos?.length && (
        <LabelledRow label="年份" besideChips>
          <View style={[styles.row, styles.chips]}>
            {data.groupVos.map(vintage => (
              <Chip
                key={vintage.id}
                text={vintage.year}
                isSelected={vintage.id === data.id}
                onPress={() => page.refresh(vintage)}
              />
            ))}
          </View>
        </LabelledRow>
      )}
      {data.codeActivite ? (
        <CodeSalePrices data={data} />
      ) : (
        <SalePrice
          data={data}
          homeNavigation={homeNavigation}
          note={priceNote(data.vipCouponPriceAfterModel)}
        />
      )}
      {!!data.codeActivite && !!data.showCodePrice && (
        <View style={[styles.row, styles.chips]}>
          <Text style={styles.text}>邀请码: </Text>
          <TextInput
            style={styles.codeField}
            placeholder="请输入邀请码"
            placeholderTextColor={ColorInfo.searchPlaceHolder}
            keyboardType="number-pad"
            maxLength={8}
            value={code}
            onChangeText={onCodeInputChanged}
          />
          <TextButton
            text="点击确认"
            containerStyle={styles.codeButton}
            style={styles.codeButtonText}
            guard="hk"
            onPress={buyWineWithCode}
          />
        </View>
      )}
      {!!data.showVipUserPrice && (
        <View style={styles.row}>
          <Button style={styles.note} hitSlop={8} guard="hk" onPress={page.explainRanks}>
            <PriceBadge
              text={data.vipUserPriceName}
              backgroundColor={ColorInfo.deepBlue}
              color={ColorInfo.plusText}
            />
          </Button>
          {Number(data.vipUserPrice) > 0 && (
            <Text style={styles.memberPrice}>HK$ {roundToCents(data.vipUserPrice)}</Text>
          )}
          {page.points > 0 && (
            <View style={styles.row}>
              <Text style={styles.text}>
                （获赠<Text style={[styles.text, styles.red]}>{page.points}</Text>积分）
              </Text>
              <TextButton
                text="?"
                label="积分说明"
                hitSlop={8}
                style={styles.helpText}
                containerStyle={styles.help}
                guard="hk"
                onPress={page.explainPoints}
              />
            </View>
          )}
          {priceNote(data.vipUserPriceAfterModel)}
        </View>
      )}
      <Note
        html={data.vipUserTipModel?.content}
        onPress={tipDetails ? () => page.setCommonPopupModalStateAndOpen(tipDetails) : undefined}
      />
      <Note html={data.feedbackActiveDesc} onPress={data.noClick ? undefined : openActivity} />
    </View>
  );
};

const NameLine = ({ data }: { data: HKSaleProduct }) => {
  const name = `${data.productName ?? ''}${data.productNamePlus ? `（${data.productNamePlus}）` : ''}`;
  if (!name) return null;
  // The badge is part of the text: the server's notice has any length, and the name must start after it.
  return isDirectPurchase(data) ? (
    <Text style={styles.name} numberOfLines={2}>
      <Text style={styles.channel}>{`\u00a0${data.fclAirNotice || '波尔多直购'}\u00a0`}</Text> {name}
    </Text>
  ) : (
    <Text style={styles.name} numberOfLines={3}>
      {name}
      {!!data.remarkAfterPrice && <Text style={styles.remark}> {data.remarkAfterPrice}</Text>}
    </Text>
  );
};

const Note = ({ html, onPress }: { html?: string | null; onPress?: () => void }) => {
  const { width } = useWindowDimensions();
  return ExtraUtil.isNullStr(html) ? null : (
    <Button style={styles.note} activeOpacity={1} disabled={!onPress} guard="hk" onPress={onPress}>
      <HtmlText html={html} width={width - 20} style={styles.text} />
    </Button>
  );
};

const styles = StyleSheet.create({
  block: { padding: 10, gap: 8, backgroundColor: ColorInfo.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  chips: { gap: 8 },
  name: { fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: ColorInfo.black3 },
  channel: { fontSize: 13, fontWeight: 'normal', color: ColorInfo.white, backgroundColor: ColorInfo.bgred },
  remark: { fontSize: 14, fontWeight: 'normal', color: ColorInfo.bgred },
  nameEn: { fontSize: 13, fontWeight: 'bold', color: ColorInfo.black3 },
  text: { fontSize: 13, lineHeight: 20, color: ColorInfo.black3 },
  red: { color: ColorInfo.bgred },
  note: { flexShrink: 1 },
  memberPrice: { marginRight: 6, fontSize: 20, color: ColorInfo.bgred },
  help: {
    width: 18,
    height: 18,
    marginRight: 6,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorInfo.blue,
  },
  helpText: { fontSize: 12, color: ColorInfo.white },
  codeField: {
    width: 140,
    height: 32,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ColorInfo.grayD,
    fontSize: 14,
    color: ColorInfo.black3,
  },
  codeButton: {
    height: 32,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: ColorInfo.bgred,
  },
  codeButtonText: { fontSize: 13, color: ColorInfo.white },
});

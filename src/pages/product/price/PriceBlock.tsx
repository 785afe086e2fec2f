import { Fragment, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { TextLink } from '@/components/ui/TextLink';
import { UrlUtil } from '@/config/UrlUtil';
import type {
  CommonPopupDetails,
  PriceNoteModel,
  ProductDetailModel,
  TipButtonModel,
} from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { productColors } from '@/theme/productColors';
import { useProductPage } from '../ProductPageContext';
import { Html, LabelledRow, texts } from '../parts';
import { isFutures, numberOf } from '../productModel';
import { Amount, PRICE_LINE_HEIGHT, PriceTitleView } from './priceParts';
import { type PriceRow, pagePriceRows } from './priceRows';

interface Props {
  product: ProductDetailModel;
  selectedSpecIndex: number;
  /** Ends the main price line in fast-delivery mode. */
  stepper?: ReactNode;
  GetCouponBtnIsLoading: boolean;
  onTipButton(button: TipButtonModel): void;
  openPopup(details: CommonPopupDetails): void;
  openMemberSheet(): void;
}

export const PriceBlock = (props: Props) => {
  const { product } = props;
  return (
    <View testID="prices" style={styles.block}>
      {pagePriceRows(product, props.selectedSpecIndex).map(row => (
        <Row key={row.kind} row={row} openPopup={props.openPopup}>
          {row.kind === 'main' && <MainRowExtras {...props} />}
        </Row>
      ))}
      <FullWidthNote note={product.RemarkDesModel} />
      <FullWidthNote note={product.RemarkDesModelTwo} />
      {!!product.IsShowLanborAdverse && <CabinetMemberLine ending={product.LanborAdverseTipText} />}
      <PlusTip {...props} />
    </View>
  );
};

/** The lines that follow the invite-code rows. */
export const PriceFootnotes = ({ product }: { product: ProductDetailModel }) => (
  <>
    {!!product.IsShowMYSY && (
      <View style={styles.outlined}>
        <Text style={styles.outlinedText}>会员专享买一送一</Text>
      </View>
    )}
    {isFutures(product) && !!product.ExpPriceDes && (
      <LabelledRow label="价格说明">
        <Html html={product.ExpPriceDes} />
      </LabelledRow>
    )}
    {isFutures(product) && !!product.IsShowTotalQuantity && (
      <LabelledRow label="可售/总配额">
        <Text style={texts.value}>
          {numberOf(product.StockQuantity)}/{numberOf(product.TotalQuantity)}瓶
        </Text>
      </LabelledRow>
    )}
  </>
);

const Row = ({
  row,
  openPopup,
  children,
}: Pick<Props, 'openPopup'> & { row: PriceRow; children: ReactNode }) => {
  const { openWeb } = useProductPage();
  const { note, kind } = row;
  const notes = row.noteList?.filter(({ content }) => content) ?? [];
  const isOffer = kind === 'limitTime' || kind === 'promotion';

  // A single note prefers its popup, a note of a list its link.
  const pressNote = () => {
    if (!note?.showPopupDetails || !note.popupDetails) return openWeb(note?.url, note?.hideNavBar);
    openPopup(kind === 'plus' ? { popupTitle: 'Plus会员', ...note.popupDetails } : note.popupDetails);
  };
  const pressListNote = ({ url, hideNavBar, popupDetails }: PriceNoteModel) =>
    !url && popupDetails ? openPopup(popupDetails) : openWeb(url, hideNavBar);

  return (
    <View style={styles.row}>
      <PriceTitleView title={row.title} />
      <View style={styles.fill}>
        <View style={styles.line}>
          <Amount runs={row.amount} />
          <Html html={note?.content} style={isOffer && styles.offerNote} onPress={pressNote} />
          {notes.length > 0 && (
            <View style={styles.group}>
              <Text style={texts.value}>(</Text>
              {notes.map((entry, index) => (
                <Html
                  key={index}
                  html={index < notes.length - 1 ? `${entry.content},` : entry.content}
                  onPress={() => pressListNote(entry)}
                />
              ))}
              <Text style={texts.value}>)</Text>
            </View>
          )}
          {children}
        </View>
        {!!row.line && <Text style={texts.value}>{row.line}</Text>}
        <FullWidthNote note={row.bottomNote} />
      </View>
    </View>
  );
};

const MainRowExtras = ({ product, stepper, openPopup, openMemberSheet }: Props) => {
  const { MemberDiscoutDescInfos: grades = [], GetQuanValue, partnerJFPopupDetails } = product;
  return (
    <>
      {grades.length > 0 && (
        <Text style={[texts.value, styles.shrink]}>
          (
          {grades.map(({ MemberName, MemberDisCount }, index) => (
            <Fragment key={index}>
              {index > 0 && '，'}
              <Text style={texts.link} onPress={openMemberSheet}>
                {MemberName}
              </Text>
              <Text style={texts.red}>{MemberDisCount}</Text>
            </Fragment>
          ))}
          )
        </Text>
      )}
      {numberOf(GetQuanValue) > 0 && !!product.GetQuanValueShow && (
        <View style={styles.group}>
          <Text style={texts.value}>
            (获赠<Text style={texts.red}>{GetQuanValue}</Text>积分)
          </Text>
          {!!product.ShowIntegrationModal && partnerJFPopupDetails && (
            <TextButton
              text="?"
              label="积分说明"
              hitSlop={8}
              style={styles.helpText}
              containerStyle={styles.help}
              onPress={() => openPopup(partnerJFPopupDetails)}
            />
          )}
        </View>
      )}
      {stepper && <View style={styles.stepper}>{stepper}</View>}
    </>
  );
};

const FullWidthNote = ({ note }: { note?: PriceNoteModel | null }) => {
  const { openWeb } = useProductPage();
  return <Html html={note?.content} style={styles.spaced} onPress={() => openWeb(note?.url)} />;
};

const CabinetMemberLine = ({ ending = '大屏端购酒享特别优惠' }: { ending?: string }) => {
  const { navigation } = useProductPage();
  const link = (title: string, path: string) => {
    const page = { url: UrlUtil.getAppBaseUrl() + path, title, showNavBar: true };
    return (
      <TextLink guard="main" style={texts.link} onPress={() => navigation.navigate('WebViewPage', page)}>
        {title}
      </TextLink>
    );
  };
  return (
    <Text style={[texts.value, styles.spaced]}>
      {link('岚柏会员', '/account/mygrade?tb=4')}在{link('岚柏智能酒柜', '/activity/ActivityPromotion126')}
      {ending}
    </Text>
  );
};

const PlusTip = ({
  product: { PlusTipModel: tip },
  GetCouponBtnIsLoading,
  onTipButton,
  openPopup,
}: Props) => {
  if (!tip?.content) return null;
  const isShare = tip.btnType === 'share';
  const button = !!tip.showBtn && !!tip.btnText && (
    <Button
      guard="main"
      style={[styles.tipButton, { backgroundColor: tip.btnBackgroundColor ?? CommonStyle.bgred }]}
      onPress={() => onTipButton(tip)}
    >
      {isShare && <Iconfont name="icon-share" size={14} color={CommonStyle.white} />}
      {GetCouponBtnIsLoading && !isShare ? (
        <ActivityIndicator color={CommonStyle.white} />
      ) : (
        <Text style={{ fontSize: 12, color: tip.btnTextColor ?? CommonStyle.white }}>{tip.btnText}</Text>
      )}
    </Button>
  );
  return (
    <View style={styles.tip}>
      {isShare && button}
      <View style={styles.fill}>
        <Html html={tip.content} onPress={() => tip.popupDetails && openPopup(tip.popupDetails)} />
      </View>
      {!isShare && button}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  block: { marginTop: 4 },
  row: { flexDirection: 'row' },
  line: {
    minHeight: PRICE_LINE_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 6,
  },
  group: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  offerNote: { fontSize: 14 },
  spaced: { marginTop: 4 },
  help: {
    width: 18,
    height: 18,
    marginLeft: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: productColors.help,
  },
  helpText: { fontSize: 12, color: CommonStyle.white },
  stepper: {
    flexGrow: 1,
    height: PRICE_LINE_HEIGHT,
    paddingRight: 5,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  tip: {
    marginTop: 8,
    minHeight: 38,
    paddingHorizontal: 10,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 4,
    backgroundColor: CommonStyle.f9f0e2Color,
  },
  tipButton: {
    minWidth: 68,
    height: 26,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 13,
  },
  outlined: {
    height: 20,
    marginVertical: 6,
    paddingHorizontal: 5,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
    borderColor: CommonStyle.bgred,
  },
  outlinedText: { fontSize: 12, color: CommonStyle.bgred },
});

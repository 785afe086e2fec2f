import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Action } from 'redux';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import { useAppSelector } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { DistributionRules } from '../../../data/ruleTexts';
import { ColorInfo, SaleProductType } from '../../../hkKitBarrel';
import {
  getBuyRulesActionStartCreate,
  getSaleProductDeliveryActionStartCreate,
} from '../../../store/product/actions';
import type { HKSaleProduct } from '../../../store/product/types';
import { Card, LabelledRow, RuleList, sectionStyles } from './sectionParts';

const SHOWN_RULES = 2;

/** The product's notice and the delivery rules of its channel. */
export const HKDistributionRulesView = ({ data }: { data: HKSaleProduct }) => {
  const stored = useAppSelector(state => state.hkRootStore.saleProductDeliveryStore.ResultData);
  const [showMore, setShowMore] = useState(false);
  // Rules belong to the channel, so another vintage needs no new request.
  useRulesRequest(
    getSaleProductDeliveryActionStartCreate({ saleProductType: data.saleProductType ?? '', id: data.id }),
  );

  const byChannel: Record<string, string[]> = {
    SPOT: stored.spotDelivery,
    FUTURE: stored.futDelivery,
    OVERSEA: stored.fclDelivery,
  };
  const rules = byChannel[data.saleProductType ?? ''] ?? [];
  const isFutures = data.saleProductType === SaleProductType.FUTURE;
  return (
    <>
      {(!!data.tip || rules.length > 0 || isFutures) && (
        <Card>
          {!!data.tip && (
            <LabelledRow label="通知">
              <Text style={[sectionStyles.text, sectionStyles.red]}>{data.tip}</Text>
            </LabelledRow>
          )}
          {rules.length > 0 && (
            <LabelledRow label="配送细则">
              <RuleList rules={showMore ? rules : rules.slice(0, SHOWN_RULES)} />
              {rules.length > SHOWN_RULES && (
                <Button style={styles.toggle} onPress={() => setShowMore(!showMore)}>
                  <Text style={sectionStyles.label}>{showMore ? '收起' : '展开更多'}</Text>
                  <Iconfont
                    name={showMore ? 'icon-arrow-up-small' : 'icon-arrow-down-small'}
                    size={12}
                    color={ColorInfo.gray9}
                  />
                </Button>
              )}
            </LabelledRow>
          )}
          {isFutures && (
            <LabelledRow label="提示">
              <Text style={sectionStyles.text}>{DistributionRules.purchaseVoucherNotice}</Text>
            </LabelledRow>
          )}
        </Card>
      )}
      <View style={styles.legal}>
        <Iconfont name="icon-forbid" size={13} color={ColorInfo.bgred} />
        <Text style={sectionStyles.label}>禁止向未成年人销售酒；不支持7天无理由退换货</Text>
      </View>
    </>
  );
};

export const HKFutureBuyRules = () => {
  const rules = useAppSelector(state => state.hkRootStore.buyRulesStore.ResultData.futBuyRules);
  useRulesRequest(getBuyRulesActionStartCreate({ saleProductType: SaleProductType.FUTURE }));
  return rules.length ? (
    <Card title="购买须知">
      <RuleList rules={rules} />
    </Card>
  ) : null;
};

/** Dispatches the first render's action on mount, and again when a crash has discarded the stored rules. */
const useRulesRequest = (action: Action) => {
  const dispatch = useDispatch();
  const [start] = useState(action);
  useEffect(() => {
    dispatch({ ...start });
    const discards = eventBus.on(DeviceEvents.serverDataDiscarded, () => dispatch({ ...start }));
    return () => discards.remove();
  }, [dispatch, start]);
};

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 3, paddingTop: 5 },
  legal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginTop: 1,
    paddingHorizontal: 10,
    paddingVertical: 7,
    backgroundColor: ColorInfo.white,
  },
});

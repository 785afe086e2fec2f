import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountStepper } from '@/appModules/cabinetShared/components/CountStepper';
import { settledCount, wholePrice } from '@/appModules/cabinetShared/utils/wineInput';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { RootNavigation } from '@/navigation/rootParams';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { Colors } from '../../constants/CabinetColors';
import { cabinetTheme } from '../../constants/cabinetTheme';
import { DeviceModel } from '../../constants/enums';
import type { CabinetNavigation } from '../../params';
import type { NoScreenWineChange } from '../../store/api/params';
import type { NoScreenCabinetWine } from '../../store/api/records';
import type { cabinet512Actions, WineOperation } from '../../store/cabinet512/actions';
import { showAlert, showConfirm, showWarning } from '../../utils/cabinetNotices';
import { noScreenYear } from '../../utils/noScreenYear';
import { WinePicture } from '../WinePicture';

export type ListedWine = NoScreenCabinetWine & { index: number };
export type ChangeWine = (
  ...args: Parameters<typeof cabinet512Actions.updateOrDeleteWineInNoScreenCabinet>
) => void;
type OnChanged = (result: { operType: WineOperation; params: NoScreenWineChange }) => void;

interface Props {
  item: NoScreenCabinetWine;
  index: number;
  cabinetCode: string;
  updateOrDeleteWineInNoScreenCabinet: ChangeWine;
  homeNavigation?: RootNavigation;
  customNavigation: Pick<CabinetNavigation, 'navigate'>;
  /** See `NoScreenWineEditor`. */
  openEditWineModal: (wine: ListedWine) => void;
  /** These two are for a page that keeps its own list. */
  itemDeleteCallBackFn?: OnChanged;
  itemUpdateCallBackFn?: OnChanged;
}

/** A wine in a cabinet without a screen. The key keeps a recycled row's pending count from another wine. */
export const NoScreenWineItem = (props: Props) => <WineRow key={props.item.id} {...props} />;

const deviceModel = DeviceModel.LB360;

class WineRow extends Component<Props, { unconfirmedCount?: string }> {
  override state: { unconfirmedCount?: string } = {};
  private isSending = false;
  private queuedCount?: string;

  private get count() {
    return this.state.unconfirmedCount ?? String(this.props.item.count || 1);
  }

  override render() {
    const { item } = this.props;
    const price = wholePrice(item.price);
    return (
      <View style={styles.row} testID="stored-wine">
        <Button label="查看大图" guard="main" onPress={this.showImage}>
          <WinePicture uri={item.picUrl} style={styles.picture} />
        </Button>
        <View style={styles.lines}>
          <Button guard="main" style={styles.names} onPress={this.itemJump}>
            <Text style={styles.name} numberOfLines={1}>
              {item.name || `--(id:${item.id ?? ''})`}
            </Text>
            {!!item.nameEn && (
              <Text style={styles.label} numberOfLines={1}>
                {item.nameEn}
              </Text>
            )}
            <View style={styles.line}>
              <Text style={styles.label}>{item.priceTitle || '价格'}</Text>
              <Text style={styles.price}>{price ? `¥${price}` : '--'}</Text>
            </View>
          </Button>
          <View style={styles.line}>
            <Text style={styles.label}>酒款年份</Text>
            <Text style={styles.year}>{noScreenYear(item.year)}</Text>
          </View>
          <View style={[styles.line, styles.wrap]}>
            <Text style={styles.label}>存储数量</Text>
            <CountStepper
              theme={cabinetTheme}
              count={this.count}
              onChange={unconfirmedCount => this.setState({ unconfirmedCount })}
              onSettled={this.sendCount}
            />
            <View style={styles.tools}>
              <Button label="编辑酒款" guard="main" style={styles.tool} onPress={this.itemEdit}>
                <Iconfont name="icon-pen" size={18} color={Colors.gray888} />
              </Button>
              <Button label="删除酒款" guard="main" style={styles.tool} onPress={this.itemDelete}>
                <Iconfont name="icon-trash" size={18} color={Colors.gray888} />
              </Button>
            </View>
          </View>
        </View>
      </View>
    );
  }

  private showImage = () => {
    const { item, homeNavigation } = this.props;
    if (item.picUrl) homeNavigation?.navigate('ImageShow', { images: [item.picUrl], imageIndex: 0 });
  };

  private itemJump = () => {
    const { wineId, productId, type, name, nameEn, picUrl } = this.props.item;
    if (ExtraUtil.isNullStr(wineId) || ExtraUtil.isNullStr(productId))
      return showWarning('自定义酒款暂无详情');
    this.props.customNavigation.navigate('CabinetProductInfo', {
      deviceModel,
      productId,
      type,
      name,
      nameEn,
      wineLogo: picUrl,
    });
  };

  private itemEdit = () => {
    const { item, index, openEditWineModal } = this.props;
    openEditWineModal({ ...item, count: settledCount(this.count), index });
  };

  private itemDelete = () =>
    showConfirm('确认删除该酒款？', this.sendDeletion, {
      tipTitle: '温馨提示',
      titleCenter: true,
      confirmButtonText: '删除',
      backdropPressToClose: false,
      backButtonClose: false,
    });

  private sendDeletion = () => {
    const { item, index, cabinetCode, itemDeleteCallBackFn } = this.props;
    NoticeUtil.showLoading();
    this.props.updateOrDeleteWineInNoScreenCabinet(
      'delete',
      { cabinetCode, id: item.id, deviceModel, index },
      result => {
        NoticeUtil.hideLoading();
        NoticeUtil.showNoticeToast({ type: 'success', text: '删除成功' });
        itemDeleteCallBackFn?.(result);
      },
      message => {
        NoticeUtil.hideLoading();
        showAlert(message, { backButtonClose: false });
      },
    );
  };

  /** One request at a time, so that the last count is the one that the server keeps. */
  private sendCount = (count: string) => {
    this.queuedCount = this.isSending ? count : undefined;
    if (this.isSending) return;
    this.isSending = true;
    const { item, index, cabinetCode } = this.props;
    const { id, wineId, name, price } = item;
    const finish = (failure?: string) => {
      this.isSending = false;
      if (this.queuedCount) return this.sendCount(this.queuedCount);
      if (failure) showWarning(failure);
      // The row shows the list's count again, unless the user is typing the next one.
      this.setState(({ unconfirmedCount }) =>
        unconfirmedCount === count ? { unconfirmedCount: undefined } : null,
      );
    };
    this.props.updateOrDeleteWineInNoScreenCabinet(
      'update',
      { cabinetCode, id, wineId, name, price, year: noScreenYear(item.year), count, deviceModel, index },
      result => {
        this.props.itemUpdateCallBackFn?.(result);
        finish();
      },
      finish,
    );
  };
}

const styles = StyleSheet.create({
  row: { minHeight: 140, flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingRight: 8 },
  picture: { width: 84, height: 120, marginHorizontal: 8 },
  lines: { flex: 1, gap: 6 },
  names: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrap: { flexWrap: 'wrap' },
  name: { fontSize: 15, color: Colors.whiteD1 },
  label: { fontSize: 13, color: Colors.gray888 },
  price: { fontSize: 15, color: Colors.gold },
  year: { fontSize: 13, color: Colors.whiteD1 },
  tools: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  tool: { width: 34, height: 30, alignItems: 'center', justifyContent: 'center' },
});

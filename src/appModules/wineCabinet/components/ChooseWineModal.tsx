import { createRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { screen } from '@/platform/screen';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { Colors } from '../constants/CabinetColors';
import { RequestState } from '../constants/enums';
import type { ChooseWineParams } from '../constants/events';
import type { WinePosition } from '../store/api/records';
import type { WineListActions } from '../store/wineList/actions';
import { FullScreenRequestStateView } from './FullScreenRequestStateView';
import { GoldButton } from './GoldButton';

interface Props {
  /** Bound to the store. */
  wineListActions: typeof WineListActions;
}

interface State {
  cabinetName: string;
  positions: WinePosition[];
  isLoadingPositions: boolean;
  isRequesting: boolean;
  /** Set while the positions have failed to load. */
  reload?: () => void;
}

/** The sheet in which the user ticks a wine's bottles for the choose-wine list. */
export class ChooseWineModal extends BaseModel<Props, State> {
  override state: State = { cabinetName: '', positions: [], isLoadingPositions: false, isRequesting: false };
  private readonly box = createRef<ModalBoxHandle>();
  private openCount = 0;

  override render() {
    return (
      <ModalBox ref={this.box} position="bottom" style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>选择酒款</Text>
          <Button style={styles.close} label="关闭" onPress={() => this.close()}>
            <Iconfont name="icon-toclosed" size={16} color={Colors.gray78} />
          </Button>
        </View>
        {this.renderContent()}
      </ModalBox>
    );
  }

  private renderContent() {
    const { cabinetName, positions, isLoadingPositions, isRequesting, reload } = this.state;
    if (isLoadingPositions) return <ActivityIndicator style={styles.fill} color={Colors.gold} />;
    if (positions.length === 0)
      return (
        <FullScreenRequestStateView
          state={reload ? RequestState.ERROR : RequestState.NO_DATA}
          onReload={reload}
          title="暂无位置信息"
          description="先去存放酒款吧"
          style={styles.empty}
        />
      );
    return (
      <>
        <ScrollView style={styles.fill}>
          <Text style={styles.cabinetName}>{cabinetName}</Text>
          <View style={styles.chips}>
            {positions.map((position, index) => (
              <PositionChip key={index} position={position} onPress={() => this.onSelectWine(position)} />
            ))}
          </View>
        </ScrollView>
        <GoldButton
          text="确定"
          isLoading={isRequesting}
          loadingText="正在加入选酒单..."
          style={styles.confirm}
          onPress={this.sureBtnClick}
        />
      </>
    );
  }

  open({ productId, currentCabinet }: ChooseWineParams) {
    const actions = this.props.wineListActions;
    const opening = ++this.openCount;
    // The sheet may have been opened for another wine meanwhile.
    const showPositions = (positions: WinePosition[], reload?: () => void) => {
      if (opening === this.openCount) this.setState({ positions, reload, isLoadingPositions: false });
    };
    if (this.state.isRequesting) actions.AddWineToChooseWineList_RequestCancel();
    this.setState({
      cabinetName: currentCabinet?.name || '无名酒柜',
      positions: [],
      isLoadingPositions: true,
      isRequesting: false,
    });
    this.box.current?.open();
    actions.GetProductPositionsInCabinet_RequestStart({
      productId: productId ?? 0,
      callBackSuccessFn: this.whileMounted(showPositions),
      callBackFailFn: this.whileMounted(message => {
        if (opening === this.openCount) NoticeUtil.showToast({ text: message || '获取位置信息失败' });
        showPositions([], () => this.open({ productId, currentCabinet }));
      }),
    });
  }

  close() {
    this.box.current?.close();
  }

  private onSelectWine(tapped: WinePosition) {
    this.setState(({ positions }) => ({
      positions: positions.map(position =>
        position === tapped ? { ...position, isExist: !position.isExist } : position,
      ),
    }));
  }

  private sureBtnClick = () => {
    const { positions, isRequesting } = this.state;
    const actions = this.props.wineListActions;
    if (isRequesting) return;
    if (!positions.some(position => position.isExist))
      return NoticeUtil.showNoticeToast({ type: 'success', text: '请选择酒款位置' });
    this.setState({ isRequesting: true });
    actions.AddWineToChooseWineList_RequestStart({
      Positions: positions,
      callBackSuccessFn: this.whileMounted(() => {
        actions.GetListData_RequestStart();
        this.setState({ isRequesting: false });
        this.close();
        NoticeUtil.showNoticeToast({ type: 'success', text: '加入选酒单成功' });
      }),
      callBackFailFn: this.whileMounted(message => {
        this.setState({ isRequesting: false });
        NoticeUtil.showNoticeToast({ type: 'warn', text: message || '加入选酒单失败' });
      }),
    });
  };
}

const PositionChip = ({ position, onPress }: { position: WinePosition; onPress: () => void }) => {
  const isTicked = !!position.isExist;
  return (
    <Button
      role="checkbox"
      aria-checked={isTicked}
      style={[styles.chip, isTicked && styles.tickedChip]}
      onPress={onPress}
    >
      <Text style={[styles.chipText, isTicked && styles.tickedText]} numberOfLines={1}>
        {position.position}
      </Text>
      {isTicked && <Iconfont name="icon-ok" size={11} color={Colors.gold} style={styles.tick} />}
    </Button>
  );
};

const MARGIN = 15;
const GAP = 10;

const styles = StyleSheet.create({
  sheet: {
    height: DeviceInfo.WINDOW_HEIGHT * 0.6,
    paddingBottom: screen.bottomInset,
    backgroundColor: Colors.black25,
  },
  fill: { flex: 1 },
  header: { height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, color: Colors.whiteD1 },
  close: {
    position: 'absolute',
    right: 0,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  empty: { backgroundColor: Colors.transparent },
  cabinetName: { margin: MARGIN, marginTop: 5, fontSize: 14, color: Colors.whiteD1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: MARGIN },
  chip: {
    width: Math.floor((DeviceInfo.WINDOW_WIDTH - 2 * MARGIN - 3 * GAP) / 4),
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.balck2e,
    backgroundColor: Colors.balck2e,
  },
  tickedChip: { borderColor: Colors.gold },
  chipText: { fontSize: 13, color: Colors.gray9 },
  tickedText: { color: Colors.gold },
  tick: { position: 'absolute', right: 1, bottom: 1 },
  confirm: { margin: MARGIN },
});

import { type ConnectedProps, connect } from 'react-redux';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import { CabinetPage } from '../../components/CabinetPage';
import { RequestStateList } from '../../components/wineList/RequestStateList';
import { RequestState } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import { AddWineActions } from '../../store/addWine/actions';
import type { BindCandidateWine } from '../../store/api/records';
import { CandidateRow } from '../intake/CandidateRow';
import { bindLabel } from '../intake/commitWine';
import { type ChoiceState, LIST_DELAY_MS, WineChoicePage } from '../intake/WineChoicePage';
import { canBindLabel } from './canBindLabel';

const connector = connect((state: RootState) => ({ history: state.WineCabinetRootStore.AddWineStore }), {
  getHistory: AddWineActions.getHistoryBindRecordStart,
});

type Props = CabinetPageProps<'HistoryBindRecord'> & ConnectedProps<typeof connector>;
type State = ChoiceState & { isListShown: boolean };

/** The wines that the user has bound to smart labels before. */
class HistoryBindRecord extends WineChoicePage<Props, State> {
  override state: State = { isListShown: false };

  override render() {
    const { recordList, pageIndex, getHistoryBindRecordRequestState } = this.props.history;
    return (
      <CabinetPage title="使用历史绑定记录" overlay={this.renderModals()}>
        <RequestStateList
          data={recordList}
          state={this.state.isListShown ? getHistoryBindRecordRequestState : RequestState.INITIAL}
          extraData={this.state.selected}
          renderItem={this.renderItem}
          emptyIcon="icon-tip-full"
          emptyTitle="暂无酒款"
          retriesInFooter
          onEndReachedThreshold={0.2}
          isRefreshing={false}
          onRefresh={() => this.load(1)}
          onReload={() => this.load(1)}
          onLoadMore={() => this.load(pageIndex)}
        />
      </CabinetPage>
    );
  }

  private renderItem = ({ item }: { item: BindCandidateWine }) => (
    <CandidateRow {...this.rowProps(item)} picture={item.pictureUrl} />
  );

  override doSomeThingBeforeDidMount() {
    this.after(LIST_DELAY_MS, () => this.setState({ isListShown: true }));
    this.load(1);
    this.listen(DeviceEvents.serverDataDiscarded, () => this.load(1));
  }

  private load(pageIndex: number) {
    this.props.getHistory({ pageIndex, pageSize: this.props.history.pageSize });
  }

  protected override onCommitWineData(wine: BindCandidateWine, year: string) {
    if (canBindLabel()) this.submit(() => bindLabel(this.props.params, wine, year));
  }
}

export default connector(HistoryBindRecord);

import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { PagedList } from '@/components/screen/PagedList';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { CabinetPage } from '../../components/cabinetComponents';
import { renderDarkFooter } from '../../components/wineList/DarkListFooter';
import { RowSeparator } from '../../components/wineList/RequestStateList';
import type { CabinetPageProps } from '../../params';
import type { ChooseWineItem } from '../../store/api/records';
import { WineListActions } from '../../store/wineList/actions';
import { WineListItem } from './WineListItem';

/** The wines of one sent list. */
class WineListHistoryDetailPage extends AndroidBackComponent<
  CabinetPageProps<'WineListHistoryDetailPage'> & typeof WineListActions
> {
  private readonly wines = new PagedLoader<ChooseWineItem>(
    () =>
      new Promise((resolve, reject) => {
        const chooseId = this.props.params.item?.id;
        if (!chooseId) return resolve({ items: [] });
        this.props.GetHistoryDetailData_RequestStart(
          { chooseId },
          items => resolve({ items, isLast: true }),
          reject,
        );
      }),
  );

  override render() {
    const { params, navigation } = this.props;
    return (
      <CabinetPage title={params.item?.title || '选酒单详情'}>
        <PagedList
          loader={this.wines}
          pullToRefresh={false}
          renderItem={({ item }) => <WineListItem item={item} customNavigation={navigation} hidePosition />}
          renderFooter={renderDarkFooter}
          ItemSeparatorComponent={RowSeparator}
        />
      </CabinetPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.wines.reload();
  }
}

export default connect(null, WineListActions)(WineListHistoryDetailPage);

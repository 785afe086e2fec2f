import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { KeywordSearch } from '@/appModules/cabinetShared/components/search/KeywordSearch';
import { useListState } from '@/components/screen/PagedList';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { FooterRequestState } from '@/constants/enums';
import { BarlessPage } from '../../components/BarlessPage';
import { SearchResultList } from '../../components/wineList/RequestStateList';
import { Colors } from '../../constants/CabinetColors';
import { cabinetTheme } from '../../constants/cabinetTheme';
import type { CabinetPageProps } from '../../params';
import { AddWineActions } from '../../store/addWine/actions';
import type { BindCandidateWine } from '../../store/api/records';
import { goldConfirmButton } from '../../utils/cabinetNotices';
import { BindWineSearchHistoryUtil } from '../../utils/searchHistory';
import { CandidateRow } from '../intake/CandidateRow';
import { candidatePage, PAGE_SIZE } from '../intake/candidatePage';
import { bindLabel } from '../intake/commitWine';
import { type ChoiceState, WineChoicePage } from '../intake/WineChoicePage';
import { canBindLabel } from './canBindLabel';

const connector = connect(null, { getWines: AddWineActions.getWinesByKeywordStart });

type Props = CabinetPageProps<'SearchWine'> & ConnectedProps<typeof connector>;

/** Searches the catalogue for a smart label's wine. */
class SearchWine extends WineChoicePage<Props> {
  override state: ChoiceState = {};
  private word = '';
  private readonly wines = new PagedLoader(pageIndex =>
    candidatePage((onSuccess, onError) =>
      this.props.getWines({ pageIndex, pageSize: PAGE_SIZE, word: this.word }, onSuccess, onError),
    ),
  );

  override render() {
    return (
      <BarlessPage overlay={this.renderModals()}>
        <KeywordSearch
          theme={cabinetTheme}
          history={BindWineSearchHistoryUtil}
          placeholder="葡萄酒搜索"
          action={{ text: '取消', onPress: () => this.onBack() }}
          clearDialog={goldConfirmButton}
          onSearch={this.search}
        >
          <SearchResultList
            loader={this.wines}
            extraData={this.state.selected}
            renderItem={this.renderItem}
            retriesInFooter
            onEndReachedThreshold={0.2}
          />
          <PhotoLink wines={this.wines} onPress={() => this.onBack()} />
        </KeywordSearch>
      </BarlessPage>
    );
  }

  private renderItem = ({ item }: { item: BindCandidateWine }) => (
    <CandidateRow
      {...this.rowProps(item)}
      picture={item.pictureUrl}
      alwaysShowsCaption
      details={{ 产区: item.areas, 酿酒葡萄: item.grapeVarietys }}
    />
  );

  private search = (word: string) => {
    this.word = word;
    this.wines.reload();
  };

  protected override onCommitWineData(wine: BindCandidateWine, year: string) {
    if (canBindLabel())
      this.submit(() => bindLabel(this.props.params, wine, year), {
        text: '正在上传',
        blocksUnderFailure: true,
      });
  }
}

export default connector(SearchWine);

/** Shows once the search has nothing more to offer. */
const PhotoLink = ({ wines, onPress }: { wines: PagedLoader<BindCandidateWine>; onPress: () => void }) => {
  const { showFoot } = useListState(wines);
  if (showFoot !== FooterRequestState.NO_DATA && showFoot !== FooterRequestState.NO_MORE_DATA) return null;
  return (
    <View style={styles.hint}>
      <Text style={styles.question}>没查到您所检索的酒款？</Text>
      <Button guard="main" hitSlop={12} onPress={onPress}>
        <Text style={styles.link}>返回试试拍照查酒</Text>
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  hint: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.balck15,
  },
  question: { fontSize: 14, color: Colors.gray888 },
  link: { fontSize: 14, fontWeight: 'bold', color: Colors.gold },
});

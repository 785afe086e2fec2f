import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { Chip, FilterPanel } from '../../components/wineList/FilterPanel';
import { Colors } from '../../constants/CabinetColors';
import type { FavouriteTag } from '../../store/api/records';
import type { LikeActions } from '../../store/like/actions';

interface Props {
  /** Bound to the store. */
  requestTags: typeof LikeActions.GetCollectionFilterItem_RequestStart;
  /** Gets the applied tag names joined by ",". */
  retrievalHadChanged: (favoFlags: string) => void;
}

interface State {
  favoriteFlags: FavouriteTag[];
  count: number;
}

const CLOSING_MS = 300;

const selectionOf = (tags: FavouriteTag[]) => tags.flatMap(tag => (tag.isSelect ? tag.name : [])).join(',');

/** The tag filter of the favourites. Its selection stays when it is closed, applied or not. */
export class LikeFilterPage extends BaseModel<Props, State> {
  override state: State = { favoriteFlags: [], count: 0 };
  private readonly panel = createRef<ModalBoxHandle>();
  private requestId = 0;

  override render() {
    const { favoriteFlags, count } = this.state;
    return (
      <FilterPanel
        ref={this.panel}
        widthShare={8 / 9}
        resultCount={count}
        onBack={() => this.close()}
        onReset={this.resetFilterCondition}
        onApply={this.apply}
      >
        <Text style={styles.title}>按标签筛选</Text>
        <View style={styles.chips}>
          {favoriteFlags.map((tag, index) => (
            <Chip key={index} text={tag.name} isChecked={!!tag.isSelect} onPress={() => this.toggle(tag)} />
          ))}
        </View>
      </FilterPanel>
    );
  }

  show() {
    const { favoriteFlags } = this.state;
    this.panel.current?.open();
    this.select(favoriteFlags, favoriteFlags.length === 0);
  }

  close() {
    this.panel.current?.close();
  }

  private toggle(pressed: FavouriteTag) {
    this.select(
      this.state.favoriteFlags.map(tag => (tag === pressed ? { ...tag, isSelect: !tag.isSelect } : tag)),
    );
  }

  /** Shows the selection and requests its count. */
  private select(favoriteFlags: FavouriteTag[], takesTags = false) {
    const id = ++this.requestId;
    this.setState({ favoriteFlags });
    this.props.requestTags({ favoFlags: selectionOf(favoriteFlags) }, ({ listData, count }) => {
      if (this.mounted && id === this.requestId)
        this.setState({ count: count ?? 0, favoriteFlags: takesTags ? (listData ?? []) : favoriteFlags });
    });
  }

  private resetFilterCondition = () => {
    this.select(
      this.state.favoriteFlags.map(tag => ({ ...tag, isSelect: false })),
      true,
    );
    this.after(CLOSING_MS, () => this.props.retrievalHadChanged(''));
  };

  private apply = () => {
    const favoFlags = selectionOf(this.state.favoriteFlags);
    this.close();
    this.after(CLOSING_MS, () => this.props.retrievalHadChanged(favoFlags));
  };
}

const styles = StyleSheet.create({
  title: { paddingVertical: 16, fontSize: 15, fontWeight: 'bold', color: Colors.whiteD1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});

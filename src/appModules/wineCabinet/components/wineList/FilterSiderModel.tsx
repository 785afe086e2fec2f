import { createRef } from 'react';
import { connect } from 'react-redux';
import { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { ResponseCodes } from '../../constants/enums';
import type { FilterParams } from '../../store/api/params';
import { CollectWineActions } from '../../store/collectWine/actions';
import {
  type CabinetFilter,
  type CabinetFilterGroup,
  type CabinetFilterModel,
  CollectWineFilterService,
} from '../../store/collectWine/CollectWineFilterService';
import { FilterGroupView } from './FilterGroupView';
import { FilterPanel } from './FilterPanel';

const actions = {
  getFilterGroups: CollectWineActions.getFilterGroupsStart,
  getResultCount: CollectWineActions.getResultCountByFiltersStart,
};

type Props = typeof actions & {
  /** The user has applied a filter: null when nothing is ticked. */
  onSearch: (filterParams: FilterParams | null) => void;
  /** The server no longer knows the filter (code 501). */
  onFilterRefused: () => void;
};

const WIDTH_SHARE = 0.9;

/**
 * The wine filter of the current cabinet, with its live count. The page calls `load` with the applied filter
 * whenever it reloads its list, and `show` from the sort bar. Changes that aren't applied are thrown away.
 */
export class FilterSiderModel extends BaseModel<Props, CabinetFilterModel> {
  override state: CabinetFilterModel = { filterGroups: [], resultCount: 0 };
  private readonly panel = createRef<ModalBoxHandle>();
  private applied?: CabinetFilterModel;
  private loadId = 0;
  private editId = 0;

  override render() {
    const { filterGroups, resultCount } = this.state;
    return (
      <FilterPanel
        ref={this.panel}
        widthShare={WIDTH_SHARE}
        resultCount={resultCount}
        onBack={() => this.close()}
        onReset={this.reset}
        onApply={this.apply}
      >
        {filterGroups.map(
          group =>
            group.filters.length > 0 && (
              <FilterGroupView
                key={group.title}
                title={group.title}
                conditions={group.filters}
                multipleChoiceEnable={group.multipleChoiceEnable}
                widthShare={WIDTH_SHARE}
                onCheckedStateChange={filters => this.change(group, filters)}
              />
            ),
        )}
      </FilterPanel>
    );
  }

  load(filterParams: FilterParams | null, onError?: (message: string, code: number) => void) {
    const id = ++this.loadId;
    const isNewest = () => this.mounted && id === this.loadId;
    const params = filterParams ?? {};
    const fail = (message: string, code: number) => isNewest() && onError?.(message, code);
    this.props.getFilterGroups(
      params,
      model => {
        if (!isNewest()) return;
        this.applied = model;
        this.props.getResultCount(
          params,
          ({ count }) => {
            if (isNewest()) this.applied = { ...model, resultCount: count };
          },
          fail,
        );
      },
      fail,
    );
  }

  show() {
    if (!this.applied) return NoticeUtil.showToast({ text: '正在初始化筛选项，请稍后再点' });
    this.editId++;
    this.setState(this.applied);
    this.panel.current?.open();
  }

  close() {
    this.panel.current?.close();
  }

  /** Returns a function that tells whether the selection is still the same. */
  private startEdit() {
    const id = ++this.editId;
    return () => this.mounted && id === this.editId;
  }

  private change(changed: CabinetFilterGroup, filters: CabinetFilter[]) {
    const isNewest = this.startEdit();
    const filterGroups = this.state.filterGroups.map(group =>
      group === changed ? { ...group, filters } : group,
    );
    this.setState({ filterGroups });
    this.props.getResultCount(
      CollectWineFilterService.transformFilterParams(filterGroups),
      ({ count }) => {
        if (!isNewest()) return;
        this.setState({ resultCount: count });
        // The filter may have been applied before its count came.
        if (this.applied?.filterGroups === filterGroups) this.applied = { filterGroups, resultCount: count };
      },
      (_, code) => isNewest() && code === ResponseCodes.ERROR_501 && this.props.onFilterRefused(),
    );
  }

  private reset = () => {
    const isNewest = this.startEdit();
    this.props.getFilterGroups({}, ({ filterGroups }) =>
      this.props.getResultCount(
        {},
        ({ count }) => isNewest() && this.setState({ filterGroups, resultCount: count }),
      ),
    );
  };

  private apply = () => {
    const params = CollectWineFilterService.transformFilterParams(this.state.filterGroups);
    this.loadId++;
    this.applied = this.state;
    this.close();
    this.props.onSearch(Object.keys(params).length > 0 ? params : null);
  };
}

export default connect(null, actions, null, { forwardRef: true })(FilterSiderModel);

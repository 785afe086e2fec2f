import { type ConnectedProps, connect } from 'react-redux';
import { KeywordSearch } from '@/appModules/cabinetShared/components/search/KeywordSearch';
import { RequestState } from '@/appModules/cabinetShared/enums';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { keyboard } from '@/platform/keyboard';
import type { Id } from '@/store/api/params';
import type { RootState } from '@/store/selectors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { LayerList } from '../../components/layers/LayerList';
import {
  CabinetAndroidBackComponent,
  FullScreenRequestStateView,
  VirCabinetPage,
} from '../../components/virCabinetComponents';
import { virCabinetTheme } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { selectCabinetData } from '../../store/selectors';
import { blueConfirmButton, showInputProblem } from '../../utils/notices';
import { SearchHistoryUtil } from '../../utils/virCabinetUtils';
import { findWineIds, layersWith } from './layerSearch';

const connector = connect((state: RootState) => ({ cabinetData: selectCabinetData(state) }));

type Props = VirCabinetPageProps<'SearchPage'> & ConnectedProps<typeof connector>;

interface State {
  /** Ids rather than records, so that a wine edited from here shows its new name. */
  foundIds: Id[];
}

const searchButton = {
  text: '搜索',
  onPress: (keyword: string, submit: () => void) =>
    ExtraUtil.isNullStr(keyword) ? showInputProblem('请先输入葡萄酒关键字') : submit(),
};

/** Searches the layers that the home page has loaded; it sends no request. */
class SearchPage extends CabinetAndroidBackComponent<Props, State> {
  override state: State = { foundIds: [] };

  override render() {
    const { cabinetData, navigation } = this.props;
    const layers = layersWith(cabinetData, this.state.foundIds);
    return (
      <VirCabinetPage bar={<CustomStatusBar theme={themeSet.WHITE_THEME} />}>
        <KeywordSearch
          theme={virCabinetTheme}
          history={SearchHistoryUtil}
          keepsHistoryOrder
          placeholder="请输入葡萄酒关键字"
          action={searchButton}
          clearDialog={blueConfirmButton}
          onBack={this.goBack}
          onSearch={keyword => this.setState({ foundIds: findWineIds(cabinetData, keyword) })}
        >
          {layers.length ? (
            <LayerList layers={layers} isHideAddWine customNavigation={navigation} />
          ) : (
            <FullScreenRequestStateView
              state={RequestState.NO_DATA}
              title="暂无搜索结果"
              description="建议您更换搜索关键字"
            />
          )}
        </KeywordSearch>
      </VirCabinetPage>
    );
  }

  override onBack() {
    keyboard.dismiss();
    super.onBack();
  }
}

export default connector(SearchPage);

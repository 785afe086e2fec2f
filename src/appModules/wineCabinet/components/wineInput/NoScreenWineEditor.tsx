import { Component, createRef } from 'react';
import { CabinetLoadingView } from '@/appModules/cabinetShared/components/CabinetLoadingView';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { BindType, DeviceModel } from '../../constants/enums';
import type { NoScreenWineChange } from '../../store/api/params';
import { COMMIT_FAILURE, showAlert, showConfirm } from '../../utils/cabinetNotices';
import { noScreenYear } from '../../utils/noScreenYear';
import type { ChangeWine, ListedWine } from '../wineList/NoScreenWineItem';
import { WineYearInputModal, type YearInputWine } from './WineYearInputModal';

interface Props {
  cabinetCode: string;
  updateOrDeleteWineInNoScreenCabinet: ChangeWine;
  /** For a page that keeps its own list; see `editedWine`. */
  onEdited?: (change: NoScreenWineChange) => void;
}

type EditedWine = ListedWine & YearInputWine;

/** Edits a wine of a cabinet without a screen: sheet, confirmation and request. Put it in a page's `overlay`. */
export class NoScreenWineEditor extends Component<Props> {
  private readonly wineYearInputModal = createRef<WineYearInputModal<EditedWine>>();
  private readonly loadingView = createRef<CabinetLoadingView>();

  override render() {
    return (
      <>
        <WineYearInputModal
          ref={this.wineYearInputModal}
          bindType={BindType.TAKEPHOTO}
          onCommitWineData={this.onCommitWineData}
        />
        <CabinetLoadingView ref={this.loadingView} />
      </>
    );
  }

  open(wine: ListedWine) {
    this.wineYearInputModal.current?.open({
      ...wine,
      modalTitle: '修改酒款相关信息',
      pictureUrl: wine.picUrl,
      wineNum: wine.count,
      enableEdit: ExtraUtil.isNullStr(wine.wineId),
    });
  }

  private onCommitWineData = (
    { id, wineId, name, price, index }: EditedWine,
    year: string,
    count: string,
  ) => {
    if (this.loadingView.current?.getVisible()) return;
    const { cabinetCode } = this.props;
    const deviceModel = DeviceModel.LB360;
    showConfirm('确定修改？', () =>
      this.save({
        cabinetCode,
        id,
        wineId,
        name,
        price,
        year: noScreenYear(year),
        count,
        deviceModel,
        index,
      }),
    );
  };

  private save(change: NoScreenWineChange) {
    this.loadingView.current?.open('正在修改');
    this.props.updateOrDeleteWineInNoScreenCabinet(
      'update',
      change,
      () => {
        this.loadingView.current?.close();
        this.wineYearInputModal.current?.close();
        NoticeUtil.showNoticeToast({ type: 'success', text: '修改成功' });
        this.props.onEdited?.(change);
      },
      message => {
        this.loadingView.current?.close();
        showAlert(message || COMMIT_FAILURE);
      },
    );
  }
}

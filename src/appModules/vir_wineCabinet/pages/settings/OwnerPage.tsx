import { createRef, type ReactNode } from 'react';
import { connect } from 'react-redux';
import { RequestState } from '@/appModules/cabinetShared/enums';
import type { ScreenProps } from '@/components/screen/Screen';
import { FormScroll } from '../../components/formParts';
import {
  CabinetAndroidBackComponent,
  FullScreenRequestStateView,
  LoadingView,
  VirCabinetPage,
} from '../../components/virCabinetComponents';
import { CabinetActions, RequestActions } from '../../store/actions';
import type { VirCabinetItem } from '../../store/records';
import { isOwned, selectUser } from '../../store/selectors';
import { showToast } from '../../utils/notices';

const actions = { ...CabinetActions, ...RequestActions };
export const connectOwnerPage = connect(selectUser, actions);

export type OwnerPageProps = ScreenProps &
  typeof actions & { userName: string; params: { cabinetItem?: VirCabinetItem } };

/** The base of the pages that only a cabinet's owner may use. */
export class OwnerPage<Props extends OwnerPageProps, State> extends CabinetAndroidBackComponent<
  Props,
  State
> {
  private readonly loadingView = createRef<LoadingView>();
  private readonly cabinet = this.props.params.cabinetItem;
  protected readonly mayManage = isOwned(this.cabinet) && !!this.cabinet?.id;
  protected readonly virCabinetId = this.cabinet?.id ?? '';

  protected renderPage(title: string, cards: ReactNode, sheet?: ReactNode) {
    const overlay = (
      <>
        {sheet}
        <LoadingView ref={this.loadingView} />
      </>
    );
    return (
      <VirCabinetPage title={title} onBack={this.goBack} avoidKeyboard overlay={overlay}>
        {this.mayManage ? (
          <FormScroll>{cards}</FormScroll>
        ) : (
          <FullScreenRequestStateView state={RequestState.NO_DATA} title="只有酒柜创建者可以管理酒柜" />
        )}
      </VirCabinetPage>
    );
  }

  // The server identifies the owner by the headers, which carry no user until a cabinet is selected.
  override doSomeThingBeforeDidMount() {
    if (this.mayManage)
      this.props.saveCurrentGeneralCabinet({ id: this.virCabinetId, userName: this.props.userName });
  }

  /** The callbacks of a change: "正在…" while it runs, then "…成功" or the failure's text. */
  protected changeNotices(verb: string, onSuccess: () => void, onFailure?: () => void) {
    const end = (text: string) => {
      this.loadingView.current?.close();
      showToast(text);
    };
    return [
      () => this.loadingView.current?.open(`正在${verb}`),
      () => {
        end(`${verb}成功`);
        onSuccess();
      },
      (message: string) => {
        end(message);
        onFailure?.();
      },
    ] as const;
  }
}

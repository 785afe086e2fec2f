import { createRef } from 'react';
import { CabinetLoadingView } from '@/appModules/cabinetShared/components/CabinetLoadingView';
import { WineYearInputModal } from '../../components/wineInput/WineYearInputModal';
import type { BindCandidateWine } from '../../store/api/records';
import { CommitPage, type IntakePageProps } from './CommitPage';
import { commitCatalogueWine } from './commitWine';

export interface ChoiceState {
  selected?: BindCandidateWine;
}

/** A list stays behind a spinner this long after mounting. */
export const LIST_DELAY_MS = 500;

/** A page on which the user picks a catalogue wine and then its year. */
export abstract class WineChoicePage<
  Props extends IntakePageProps,
  State extends ChoiceState = ChoiceState,
> extends CommitPage<Props, State> {
  private readonly wineYearInputModal = createRef<WineYearInputModal<BindCandidateWine>>();

  protected renderModals() {
    return (
      <>
        <WineYearInputModal
          ref={this.wineYearInputModal}
          bindType={this.props.params.bindType}
          onCommitWineData={(wine, year, count) => this.onCommitWineData(wine, year, count)}
        />
        <CabinetLoadingView ref={this.loadingView} />
      </>
    );
  }

  /** What every `CandidateRow` gets from its page. */
  protected rowProps(wine: BindCandidateWine) {
    return {
      wine,
      isSelected: wine === this.state.selected,
      onPress: () => this.onCheckWineItem(wine),
      onShowImage: this.onShowImage,
    };
  }

  protected onCommitWineData(wine: BindCandidateWine, year: string, count: string) {
    this.confirmAndSubmit(() => commitCatalogueWine(this.props.params, wine, year, count));
  }

  private onCheckWineItem(wine: BindCandidateWine) {
    this.setState(state => ({ ...state, selected: wine }));
    this.wineYearInputModal.current?.open({ ...wine, pictureUrl: wine.pictureUrl || wine.imagePath });
  }

  private onShowImage = (uri: string) =>
    this.props.screenProps.homeNavigation.navigate('ImageShow', { images: [uri], imageIndex: 0 });
}

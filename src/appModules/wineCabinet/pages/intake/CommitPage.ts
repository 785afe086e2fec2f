import { createRef } from 'react';
import type { CabinetLoadingView } from '@/appModules/cabinetShared/components/CabinetLoadingView';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import type { Target } from '@/navigation/types';
import type { CabinetPageProps } from '../../params';
import { COMMIT_FAILURE, showAlert, showConfirm } from '../../utils/cabinetNotices';

/** Any page of an intake. */
export type IntakePageProps = CabinetPageProps<'WineDiscernError'>;

/** A page that ends an intake. It renders a `CabinetLoadingView` with `loadingView` as its ref. */
export abstract class CommitPage<Props extends IntakePageProps, State> extends AndroidBackComponent<
  Props,
  State
> {
  protected readonly loadingView = createRef<CabinetLoadingView>();
  private isSubmitting = false;

  protected confirmAndSubmit(commit: () => Promise<Target | undefined>) {
    if (!this.isSubmitting) showConfirm('确定提交？', () => this.submit(commit));
  }

  /** One commit at a time. Its success page replaces this one; after a failure the input stays. */
  protected async submit(
    commit: () => Promise<Target | undefined>,
    { text = '正在提交', blocksUnderFailure = false } = {},
  ) {
    if (this.isSubmitting) return;
    this.isSubmitting = true;
    this.loadingView.current?.open(text);
    const finish = () => {
      this.isSubmitting = false;
      this.loadingView.current?.close();
    };
    try {
      const successPage = await commit();
      finish();
      if (successPage && this.mounted) this.props.navigation.open(successPage, 'replace');
    } catch (reason) {
      if (!blocksUnderFailure) finish();
      if (this.mounted)
        showAlert((typeof reason === 'string' && reason) || COMMIT_FAILURE, { onClosed: finish });
    }
  }
}

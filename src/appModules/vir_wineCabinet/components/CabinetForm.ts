import { createRef } from 'react';
import type { CabinetLoadingView } from '@/appModules/cabinetShared/components/CabinetLoadingView';
import type { ScreenProps } from '@/components/screen/Screen';
import { keyboard } from '@/platform/keyboard';
import { showDialog, showInputProblem, showLockedDialog } from '../utils/notices';
import { CabinetAndroidBackComponent } from './CabinetAndroidBackComponent';

interface Submission {
  /** What is wrong with the input, if anything. */
  problem?: string;
  question?: string;
  waitText?: string;
  /** Must end in `endSubmission` or `failSubmission`. */
  send: () => void;
}

/** A page that checks its input, asks for confirmation and then sends one request at a time. */
export class CabinetForm<Props extends ScreenProps, State> extends CabinetAndroidBackComponent<Props, State> {
  protected readonly loadingView = createRef<CabinetLoadingView>();
  private isSubmitting = false;

  protected submit({ problem, question = '确定提交？', waitText = '正在提交中...', send }: Submission) {
    keyboard.dismiss();
    if (this.isSubmitting) return;
    if (problem) return showInputProblem(problem);
    // The dialog blocks the page and the back button by itself.
    showLockedDialog({
      title: question,
      callbackConfirm: this.whileMounted(() => {
        if (this.isSubmitting) return;
        this.isSubmitting = true;
        this.loadingView.current?.open(waitText);
        send();
      }),
    });
  }

  protected endSubmission() {
    this.isSubmitting = false;
    this.loadingView.current?.close();
  }

  protected readonly failSubmission = this.whileMounted((message: string, _body?: unknown) => {
    this.endSubmission();
    showDialog({ title: message, cancelButtonVisible: false });
  });

  protected override handleBackButton() {
    return this.isSubmitting || super.handleBackButton();
  }
}

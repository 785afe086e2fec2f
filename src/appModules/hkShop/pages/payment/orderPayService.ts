import { requstFailToastString } from '@/constants/hkReplies';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { CONFIRM_DIALOG_DELAY_MS, showPayConfirmation } from '@/webContainer/payConfirmation';
import { callFlow } from '../../store/kit/callFlow';
import { checkOrderValidationStart } from '../../store/newOrder/actions';
import { showAlert, showToast, textOr } from '../../utils/notices';
import { type PayChannel, type PayFailure, payChannels } from './payChannels';

/** The order check's codes for an order that needs no payment. */
const ALREADY_PAID = [103, 105, 115];

export interface Cashier {
  currentChannel(): PayChannel;
  /** 'confirming': the payment app hasn't responded, and a dialog asks the customer. */
  setPhase(phase: 'idle' | 'paying' | 'confirming'): void;
  /** Without a channel, nothing had to be paid. */
  showResult(result: 'success' | 'dealing', channel?: PayChannel): void;
}

/**
 * The payment steps of one cashier. A partner's app may answer late or never, so the customer can start again
 * meanwhile. An older attempt may then still report success, and a success is reported once.
 */
export class orderPayService {
  private attempt = 0;
  private dialogTimeout_Pay?: ReturnType<typeof setTimeout>;
  private isConfirming = false;
  private isPaid = false;

  constructor(
    private readonly serialNumber: string,
    private readonly cashier: Cashier,
  ) {}

  async onPay() {
    const { serialNumber, cashier } = this;
    const attempt = ++this.attempt;
    const isCurrent = () => attempt === this.attempt;
    this.isPaid = false;
    cashier.setPhase('paying');

    const check = await callFlow(checkOrderValidationStart, { serialNumber });
    if (!isCurrent()) return;
    if (!check.operator) return this.fail({ dialog: textOr(check.errorMsg, '支付失败') });
    if (ALREADY_PAID.includes(Number(check.code))) return this.finish('success');

    const channel = cashier.currentChannel();
    const launch = await payChannels[channel](serialNumber);
    if (!isCurrent()) return;
    if (typeof launch !== 'function') return this.fail(launch);

    this.dialogTimeout_Pay = setTimeout(() => this.confirm(channel), CONFIRM_DIALOG_DELAY_MS);
    const outcome = await launch();
    if (outcome === 'success') return this.finish(outcome, channel);
    if (!isCurrent()) return;
    if (outcome === 'dealing') this.finish(outcome, channel);
    else this.fail(outcome);
  }

  /** Ends the running attempt; after that only its success counts. */
  end() {
    this.attempt++;
    clearTimeout(this.dialogTimeout_Pay);
    const { isConfirming } = this;
    this.becomeIdle();
    if (isConfirming) NoticeUtil.hideDialog();
  }

  private becomeIdle() {
    this.isConfirming = false;
    this.cashier.setPhase('idle');
  }

  private confirm(channel: PayChannel) {
    this.isConfirming = true;
    this.cashier.setPhase('confirming');
    showPayConfirmation({
      callbackConfirm: () => this.finish('dealing', channel),
      callbackCancel: () => this.becomeIdle(),
      // After another dialog has taken its place, the question comes back: the cashier stays locked without an answer.
      onClosed: isAnswered => {
        if (!isAnswered && this.isConfirming) this.confirm(channel);
      },
    });
  }

  private finish(result: 'success' | 'dealing', channel?: PayChannel) {
    if (this.isPaid) return;
    this.isPaid = result === 'success';
    this.end();
    this.cashier.showResult(result, channel);
  }

  private fail({ toast, dialog }: PayFailure) {
    this.end();
    // When the login has expired, the page says so itself.
    if (dialog && dialog !== requstFailToastString.apiNoLoginMessage) showAlert(dialog);
    if (toast) showToast(toast);
  }
}

import { weChatAppId } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import { alipay } from '@/platform/alipay';
import { weChat } from '@/platform/weChat';
import type { MiniProgram, WeChatPayRequest } from '@/platform/weChat/types';
import { weChatReady } from '@/utils/device/weChatReady';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { PaymentEnvironments, UnionPayModule } from '@/utils/nativeModules/UnionPayModule';
import { alipayMiniData, isGZUNPay, readGZUNPayOrder, unionPayMiniData } from './gzunPayOrder';
import { CONFIRM_DIALOG_DELAY_MS, showPayConfirmation } from './payConfirmation';
import { type PaymentOutcome, paymentFailure, paymentOutcome } from './paymentOutcome';
import type { WebViewContainer } from './WebViewContainer';

/** The fields of every payment command. */
interface Payment {
  /** The page to show once it is paid. */
  payResultUrl?: string;
  paySuccessUrl?: string;
  showNavBar?: boolean;
  hidePayTipDialog?: boolean;
}

interface WeChatPayment extends Payment, WeChatPayRequest, MiniProgram {
  appid?: string;
  chnlType?: string;
}
interface AlipayPayment extends Payment {
  /** A string, unless the page sends bad data. */
  orderInfo?: unknown;
}
interface UnionPayment extends Payment {
  tn?: string | number;
}

interface Launch {
  type: keyof typeof paymentFailure;
  payment: Payment;
}

/**
 * Starts the payments of a cashier page. A payment client may respond late or never, so a dialog asks the user too.
 * The page gets at most one failure per launch. A success counts once, however late it comes.
 */
export class PaymentLaunch {
  private dialogTimeout_Pay?: ReturnType<typeof setTimeout>;
  /** The launch whose failure would still be reported to the page. */
  private current?: Launch;
  /** The launch that the open dialog is about. */
  private confirming?: Launch;
  private isPaid = false;

  constructor(private readonly page: WebViewContainer) {}

  async weChatPay(payment: WeChatPayment) {
    const isReady = await weChatReady(payment.appid || weChatAppId, {
      notRegistered: '调起微信支付失败,向微信注册App失败!',
      notInstalled: '请先安装微信APP',
    });
    if (!isReady) return this.page.callback({ type: 'payCancel' });
    const { partnerId, prepayId, nonceStr, timeStamp, package: signed, sign } = payment;
    const { chnlType, userName, path, type } = payment;
    this.launch({ type: 'wxPay', payment }, async () => {
      if (chnlType === 'GZUNPay') {
        await weChat.launchMiniProgram({ userName, path, type });
        return 'unknown';
      }
      await weChat.pay({ partnerId, prepayId, nonceStr, timeStamp, package: signed, sign });
      return 'paid';
    });
  }

  alipayDoPay(payment: AlipayPayment) {
    const { orderInfo } = payment;
    this.launch({ type: 'alipayDoPay', payment }, async () => {
      if (!orderInfo || typeof orderInfo !== 'string') throw 'orderInfo参数缺失,调起支付失败,请联系客服';
      if (!isGZUNPay(orderInfo)) return paymentOutcome.alipay(await alipay.pay(orderInfo, true));
      const { data, type } = readGZUNPayOrder(orderInfo, alipayMiniData);
      return paymentOutcome.alipayGZUNPay(await alipay.startPay_GZUNPay(data, type));
    });
  }

  unionPay(payment: UnionPayment) {
    const tn = String(payment.tn ?? '');
    this.launch({ type: 'unionPay', payment }, async () => {
      if (!tn) throw 'tn参数缺失,调起支付失败,请联系客服';
      if (!isGZUNPay(tn))
        return paymentOutcome.unionPay(await UnionPayModule.startPay(tn, PaymentEnvironments.PRODUCTION));
      const { data, type } = readGZUNPayOrder(tn, unionPayMiniData);
      return paymentOutcome.unionPay(await UnionPayModule.startPay_GZUNPay(data, type));
    });
  }

  async openWXMinPage({ appid, userName, path, type }: MiniProgram & { appid: string }) {
    const isReady = await weChatReady(appid, {
      notRegistered: '打开微信小程序失败,向微信注册App失败!',
      notInstalled: '请先安装微信客户端!',
    });
    if (!isReady) return this.page.callback({ type: 'openWXMinPageCancel' });
    await weChat
      .launchMiniProgram({ userName, path, type })
      .then(() => this.page.callback({ type: 'openWXMinPageSuccess' }), console.warn);
  }

  /** Called on unmount. A late success still counts; a late failure is ignored. */
  end() {
    this.current = undefined;
    if (this.confirming) this.closeDialog();
    else clearTimeout(this.dialogTimeout_Pay);
  }

  private async launch(launch: Launch, start: () => Promise<PaymentOutcome>) {
    clearTimeout(this.dialogTimeout_Pay);
    this.current = launch;
    this.isPaid = false;
    if (this.usesDialog(launch))
      this.dialogTimeout_Pay = setTimeout(() => this.showDialog(launch), CONFIRM_DIALOG_DELAY_MS);

    const outcome: PaymentOutcome = await start().catch(reason => ({
      toast: paymentFailure[launch.type](reason),
    }));
    if (outcome === 'paid' || (outcome === 'unknown' && !this.usesDialog(launch))) this.succeed(launch);
    else if (outcome === 'unknown') return;
    else if (outcome.mayBePaid && this.usesDialog(launch)) this.askAtOnce(launch);
    else this.fail(launch, outcome);
  }

  private askAtOnce(launch: Launch) {
    if (this.current !== launch) return;
    clearTimeout(this.dialogTimeout_Pay);
    this.showDialog(launch);
  }

  private usesDialog({ payment }: Launch) {
    return payment.hidePayTipDialog !== true && !this.page.isJFShopPage;
  }

  private showDialog(launch: Launch) {
    this.confirming = launch;
    showPayConfirmation({
      callbackConfirm: () => this.succeed(launch),
      callbackCancel: () => {
        this.confirming = undefined;
        this.fail(launch);
      },
      // After another dialog has taken its place, the question comes back.
      onClosed: isAnswered => {
        if (!isAnswered && this.confirming === launch) this.showDialog(launch);
      },
    });
  }

  private closeDialog() {
    clearTimeout(this.dialogTimeout_Pay);
    this.confirming = undefined;
    NoticeUtil.hideDialog();
  }

  private fail(launch: Launch, outcome?: Exclude<PaymentOutcome, string>) {
    if (this.current !== launch) return;
    this.current = undefined;
    if (outcome?.keepsDialog) clearTimeout(this.dialogTimeout_Pay);
    else this.closeDialog();
    if (outcome) NoticeUtil.showToast({ text: outcome.toast });
    this.page.callback({ type: 'payCancel' });
  }

  private succeed({ type, payment }: Launch) {
    if (this.isPaid) return;
    this.isPaid = true;
    this.closeDialog();
    this.current = undefined;
    eventBus.emit(DeviceEvents.shopPaySuccess, { type });
    this.page.refreshAccount();
    const url = payment.payResultUrl || payment.paySuccessUrl;
    if (url)
      this.page.replace('WebViewPage', {
        url,
        title: '支付成功',
        showNavBar: payment.showNavBar !== false,
        callback: this.page.callbackOfNext,
      });
    else this.page.leave();
  }
}

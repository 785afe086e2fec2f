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
import { type PaymentOutcome, paymentFailure, paymentOutcome } from './paymentOutcome';
import type { WebViewContainer } from './WebViewContainer';

/** How long the user may be away in the payment app before the question whether it was paid. */
const BEFORE_QUESTION = 5000;

/** What every payment of the cashier brings along. */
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
  orderInfo?: string;
}
interface UnionPayment extends Payment {
  tn?: string | number;
}

interface Launch {
  type: keyof typeof paymentFailure;
  payment: Payment;
}

/**
 * Starts the payments of a cashier page. A payment client may answer late or never, so the user is asked too.
 * The page hears of one failure at most for each launch; that it was paid counts whenever it comes, once.
 */
export class PaymentLaunch {
  private dialogTimeout_Pay?: ReturnType<typeof setTimeout>;
  /** The one whose failure the page still waits for. */
  private current?: Launch;
  /** The one that the user is being asked about. */
  private asked?: Launch;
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
      if (!orderInfo) throw 'orderInfo参数缺失,调起支付失败,请联系客服';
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

  /** The back button doesn't answer the question: while it is open, it shows again. */
  askAgain(): boolean {
    if (this.asked) this.ask(this.asked);
    return this.asked !== undefined;
  }

  /** The page is left. What was paid still counts, a failure interests nobody any more. */
  end() {
    clearTimeout(this.dialogTimeout_Pay);
    this.current = undefined;
    this.asked = undefined;
  }

  private async launch(launch: Launch, start: () => Promise<PaymentOutcome>) {
    clearTimeout(this.dialogTimeout_Pay);
    this.current = launch;
    this.isPaid = false;
    const isQuestionAllowed = launch.payment.hidePayTipDialog !== true && !this.page.isJFShopPage;
    if (isQuestionAllowed) this.dialogTimeout_Pay = setTimeout(() => this.ask(launch), BEFORE_QUESTION);

    const outcome = await start().catch(reason => ({ toast: paymentFailure[launch.type](reason) }));
    if (outcome === 'paid' || (outcome === 'unknown' && !isQuestionAllowed)) this.succeed(launch);
    else if (outcome !== 'unknown') this.fail(launch, outcome);
  }

  private ask(launch: Launch) {
    this.asked = launch;
    NoticeUtil.showDialog({
      tipTitle: '支付确认',
      title: '如果您已支付成功，请点击“已完成支付”按钮',
      confirmButtonText: '已完成支付',
      cancelButtonText: '重新支付',
      backButtonClose: false,
      backdropPressToClose: false,
      callbackConfirm: () => this.succeed(launch),
      callbackCancel: () => {
        this.asked = undefined;
        this.fail(launch);
      },
    });
  }

  private stopAsking() {
    clearTimeout(this.dialogTimeout_Pay);
    this.asked = undefined;
    NoticeUtil.hideDialog();
  }

  private fail(launch: Launch, outcome?: Exclude<PaymentOutcome, string>) {
    if (this.current !== launch) return;
    this.current = undefined;
    if (outcome?.keepsQuestion) clearTimeout(this.dialogTimeout_Pay);
    else this.stopAsking();
    if (outcome) NoticeUtil.showToast({ text: outcome.toast });
    this.page.callback({ type: 'payCancel' });
  }

  private succeed({ type, payment }: Launch) {
    if (this.isPaid) return;
    this.isPaid = true;
    this.stopAsking();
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

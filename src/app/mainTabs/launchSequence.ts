import type { ScreenAdvertModel } from '@/store/appScreenAdvert/records';

const ADVERT_BUDGET = 3000;
/** Gives the first screen time to be drawn under the system's launch screen. */
const BEFORE_HIDING_SPLASH = 200;
const AFTER_ADVERT = 500;

/** The side effects; the sequence decides only their order and timing. */
interface LaunchSteps {
  /** Hides the system's launch screen. */
  hideSplash(): void;
  requestAdvert(): Promise<ScreenAdvertModel | undefined>;
  cancelAdvert(): void;
  /** The advert hides the launch screen itself. `callBackFn` isn't called when the advert opened a page. */
  showAdvert(advertModel: ScreenAdvertModel, callBackFn: () => void): void;
  /** Requests the popup of the home page. */
  showGuideModal(): void;
  checkAppUpdate(): void;
}

/**
 * Shows the launch screen, an advert, a popup and an update, in that order. A downloaded bundle may interrupt it
 * at any time.
 */
export class LaunchSequence {
  /** Only one step is pending at a time. */
  private timer?: ReturnType<typeof setTimeout>;
  private isWaitingForAdvert = false;
  private isGuideModalSent = false;
  /** The dialog about a new bundle was shown: neither popup nor update may follow it. */
  isShowHotUpdateModal = false;

  constructor(private readonly steps: LaunchSteps) {}

  /** Without an advert nothing else follows either: the user is on the way to a page or to the consent. */
  start(withAdvert: boolean) {
    if (!withAdvert) return this.wait(BEFORE_HIDING_SPLASH, this.steps.hideSplash);
    this.isWaitingForAdvert = true;
    this.wait(ADVERT_BUDGET, () => {
      this.steps.hideSplash();
      this.end();
      this.steps.cancelAdvert();
      this.doAfterRequestScreenAdvert();
    });
    this.steps.requestAdvert().then(this.onAdvert, () => this.onAdvert());
  }

  private onAdvert = (advertModel?: ScreenAdvertModel) => {
    if (!this.isWaitingForAdvert) return;
    this.end();
    if (advertModel?.AppFullPictureUrl)
      this.steps.showAdvert(advertModel, () => this.wait(AFTER_ADVERT, this.doAfterRequestScreenAdvert));
    else
      this.wait(BEFORE_HIDING_SPLASH, () => {
        this.steps.hideSplash();
        this.doAfterRequestScreenAdvert();
      });
  };

  private doAfterRequestScreenAdvert = () => {
    if (this.isShowHotUpdateModal) return;
    this.checkIsShowGuideModal();
    this.steps.checkAppUpdate();
  };

  /** Runs once per launch. */
  checkIsShowGuideModal() {
    if (this.isGuideModalSent) return;
    this.isGuideModalSent = true;
    this.steps.showGuideModal();
  }

  /** Cancels the launch and returns true while the launch screen still shows: a new bundle then starts without a dialog. */
  cancelForBundle(): boolean {
    if (!this.isWaitingForAdvert) return false;
    this.end();
    this.steps.cancelAdvert();
    return true;
  }

  /** Cancels whatever is pending. */
  end() {
    this.isWaitingForAdvert = false;
    clearTimeout(this.timer);
  }

  private wait(ms: number, next: () => void) {
    clearTimeout(this.timer);
    this.timer = setTimeout(next, ms);
  }
}

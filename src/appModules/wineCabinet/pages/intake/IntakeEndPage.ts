import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { eventBus } from '@/utils/eventBus';
import { EventNames } from '../../constants/events';
import type { CabinetPageProps } from '../../params';

/** The last page of an intake. However it is closed, the pages below are notified exactly once. */
export abstract class IntakeEndPage<Name extends 'DiscernFinish' | 'BindFinish'> extends AndroidBackComponent<
  CabinetPageProps<Name>
> {
  private hasEnded = false;

  override onBack() {
    if (this.hasEnded) return;
    super.onBack();
    this.end({ isBack: true });
  }

  /** A back swipe closes the page without `onBack`. */
  override doSomeThingBeforeWillUnmount() {
    this.end({ isBack: true });
  }

  protected end(exit: { isBack: true } | { continueBind: true }) {
    if (this.hasEnded) return;
    this.hasEnded = true;
    eventBus.emit(EventNames.wc_WineBindFinish, exit);
  }
}

import { Screen, type ScreenProps } from '@/components/screen/Screen';
import { ERROR_CABINET_AUTH_EVENT } from '../events';

/** The base of the cabinets' modals: they close when the cabinet is no longer the user's. */
export abstract class BaseModel<Props = object, State = object> extends Screen<Props & ScreenProps, State> {
  abstract close(): void;

  override componentDidMount() {
    this.listen(ERROR_CABINET_AUTH_EVENT, () => this.close());
    return super.componentDidMount();
  }

  // An open `ModalBox` takes the back button itself.
  protected override handleBackButton() {
    return false;
  }
}

import { Component, type ComponentType, type Ref } from 'react';
import { ErrorBoundary } from '@/components/screen/ErrorBoundary';
import { lazyModule } from '../lazyModule';

type Overlay<Handle> = ComponentType<{ ref?: Ref<Handle> }>;

interface State<Handle> {
  Overlay?: Overlay<Handle>;
}

/**
 * An overlay that downloads after the first render, with retries. Calls made meanwhile are queued and run in order.
 * After a render error it is mounted again by the next call.
 */
export class LazyOverlay<Handle> extends Component<
  { load: () => Promise<{ default: Overlay<Handle> }> },
  State<Handle>
> {
  override state: State<Handle> = {};
  private readonly withModule = lazyModule(this.props.load);
  private handle: Handle | null = null;
  private queue: ((handle: Handle) => void)[] = [];

  override componentDidMount() {
    this.withModule(() => {});
  }

  run(call: (handle: Handle) => void) {
    if (this.handle) return call(this.handle);
    this.queue.push(call);
    this.withModule(module => this.setState({ Overlay: module.default }));
  }

  private setHandle = (handle: Handle | null) => {
    this.handle = handle;
    if (handle) for (const call of this.queue.splice(0)) call(handle);
  };

  private onError = () => {
    this.queue = [];
    this.setState({ Overlay: undefined });
  };

  override render() {
    const { Overlay } = this.state;
    if (!Overlay) return null;
    return (
      <ErrorBoundary onError={this.onError}>
        <Overlay ref={this.setHandle} />
      </ErrorBoundary>
    );
  }
}

import { Component, type ComponentType, type Ref } from 'react';
import { ErrorBoundary } from '@/components/screen/ErrorBoundary';
import { reportChunkError } from '@/utils/reportChunkError';

type Part<Handle> = ComponentType<{ ref?: Ref<Handle> }>;

/**
 * A part of the screen whose code comes with its first use. What it is told until then waits, and reaches it
 * in order once it is there. Should it break, it starts afresh with its next use.
 */
export class OnFirstUse<Handle> extends Component<
  { load: () => Promise<{ default: Part<Handle> }> },
  { Part?: Part<Handle> }
> {
  override state: { Part?: Part<Handle> } = {};
  private part: Handle | null = null;
  private waiting: ((part: Handle) => void)[] = [];

  tell(what: (part: Handle) => void) {
    if (this.part) return what(this.part);
    this.waiting.push(what);
    if (this.waiting.length > 1) return; // Its code is on the way.
    this.props.load().then(
      ({ default: Part }) => this.setState({ Part }),
      error => {
        this.waiting = [];
        reportChunkError(error);
      },
    );
  }

  /** For what means nothing before the first use, such as closing. */
  tellIfUsed(what: (part: Handle) => void) {
    if (this.part || this.waiting.length > 0) this.tell(what);
  }

  private onPart = (part: Handle | null) => {
    this.part = part;
    if (part) for (const what of this.waiting.splice(0)) what(part);
  };

  private onError = () => {
    this.waiting = [];
    this.setState({ Part: undefined });
  };

  override render() {
    const { Part } = this.state;
    if (!Part) return null;
    return (
      <ErrorBoundary onError={this.onError}>
        <Part ref={this.onPart} />
      </ErrorBoundary>
    );
  }
}

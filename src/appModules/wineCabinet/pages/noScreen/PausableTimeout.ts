/** A timeout that counts only the time during which it runs. */
export class PausableTimeout {
  private spentMs = 0;
  private running?: { since: number; timer: ReturnType<typeof setTimeout> };

  constructor(
    private readonly limitMs: number,
    private readonly onExpire: () => void,
  ) {}

  run() {
    this.running ??= { since: Date.now(), timer: setTimeout(this.onExpire, this.limitMs - this.spentMs) };
  }

  pause = () => {
    if (!this.running) return;
    clearTimeout(this.running.timer);
    this.spentMs += Date.now() - this.running.since;
    this.running = undefined;
  };

  reset = () => {
    this.pause();
    this.spentMs = 0;
  };
}

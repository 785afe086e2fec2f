export interface Keyboard {
  dismiss(): void;
  onShow(listener: () => void): { remove(): void };
  onHide(listener: () => void): { remove(): void };
}

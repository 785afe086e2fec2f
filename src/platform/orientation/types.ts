export interface Orientation {
  lockToPortrait(): void;
  lockToLandscapeLeft(): void;
}

/** A cabinet app's colours for the shared components. */
export interface CabinetTheme {
  background: string;
  /** Fields and chips. */
  surface: string;
  text: string;
  muted: string;
  accent: string;
}

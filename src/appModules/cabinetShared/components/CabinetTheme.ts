/** The colours in which a cabinet app shows the views that both apps have. */
export interface CabinetTheme {
  background: string;
  /** Fields and chips. */
  surface: string;
  text: string;
  muted: string;
  accent: string;
}

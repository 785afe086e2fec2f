/** A popup shown when the user searches one of the words or opens one of the wines. */
export interface SearchPopEntry {
  /** Joined by "|", like `wineids`. An entry may have only one of the two. */
  words?: string;
  wineids?: string;
  begin: string;
  end: string;
  image: string;
  appurl: string;
}

/** What the shop suggests while a keyword is typed: a product, or without a `ProductId` a name to search for. */
export interface SearchTip {
  ProductId?: number;
  Type: number;
  Name: string;
  NameEn: string;
  /** The names with the hits between <em> and </em>. */
  HighlighterName: string;
  HighlighterNameEn: string;
  /** A short label beside the name. */
  TypeStr?: string;
}

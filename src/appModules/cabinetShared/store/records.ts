import type { Loose } from '@/store/api/records';

/** A number that may come as text. */
export type Numeric = number | string;

/** A region or a grape. */
export type NamedHtml = Loose<{ chineseName: string; foreignName: string; content: string }>;

/** `foreginName` is the server's spelling. */
export type Chateau = Loose<{
  chateauName: string;
  foreginName: string;
  coverImageUrl: string;
  chateauSummary: string;
}>;

type VintageSection<Row> = Loose<{ key: Numeric; data: Loose<Row>[] }>;

/** `chinesename` is the server's spelling. */
export type GradeAwardData = Loose<{
  tastingNoteModels: VintageSection<{ logoSrc: string; chineseName: string; score: Numeric }>[];
  awardModels: VintageSection<{ chinesename: string; awardGrade: string }>[];
}>;

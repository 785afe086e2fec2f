import type { VirCabinetProductModel } from '../../store/records';

export interface GradeRow {
  text: string;
  grade: string;
  vintage: string;
}

type Section<Entry> = { key?: number | string | null; data?: Entry[] | null };

const rowsOf = <Entry>(
  sections: Section<Entry>[] | null | undefined,
  read: (entry: Entry) => [string, unknown],
) =>
  (sections ?? []).flatMap(({ key, data }): GradeRow[] => {
    if (!data?.[0]) return [];
    const [text, grade] = read(data[0]);
    return [{ text, grade: String(grade ?? ''), vintage: key ? `${key}年` : '' }];
  });

/** The first score and the first award of each vintage that has one. */
export const gradeRows = (grades: VirCabinetProductModel['gradeAwardData']) => ({
  scores: rowsOf(grades?.tastingNoteModels, ({ chineseName, score }) => [
    `${chineseName ?? ''}  评分 : `,
    score,
  ]),
  awards: rowsOf(grades?.awardModels, ({ chinesename, awardGrade }) => [
    `${chinesename ?? ''}  `,
    awardGrade,
  ]),
});

import type { UserGradeModel } from '@/store/accountIndex/records';

/** The main shop's grade texts, with their amounts marked as dollars. */
export const inDollars = (model: UserGradeModel) => ({
  spent: model.amountTextDes?.replace('元', '').replace('达', '达$$'),
  missing: model.howMuchToNextGradeTextDes?.text?.replace('元', '').replace('需', '需$$'),
  gradeList: (model.gradeList ?? []).map(grade => ({
    ...grade,
    conditionText: grade.conditionText?.replace('¥', '$$'),
  })),
});

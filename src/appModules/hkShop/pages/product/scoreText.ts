type Score = number | null | undefined;

/** Such as "【WJ 93-95分】"; nothing for a critic without a score. */
export const scoreText = (critic: string | null | undefined, min: Score, max: Score) => {
  const scores = [...new Set([min, max])].filter(score => score !== null && score !== undefined);
  return scores.length ? `【${critic ?? ''} ${scores.join('-')}分】` : '';
};

/** Holds the place of a slice whose reducer is still to come. */
export const startsAs =
  <Slice extends object>(initial: Slice) =>
  (slice: Slice = initial): Slice =>
    slice;

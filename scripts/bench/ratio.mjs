export const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** A row that compares the medians of two series of measurements. */
export const ratioRow = ({ name, limit, unit, measured, baseline }) => ({
  name,
  limit,
  value: median(measured) / median(baseline),
  detail: `${Math.round(median(measured))} against ${Math.round(median(baseline))} ${unit}`.trim(),
});

export const TAB_PADDING = 14;

/** How far the centre of each tab lies from the centre of the group. Chinese characters are square. */
export const tabCentres = (labels: string[], fontSize: number) => {
  const widths = labels.map(label => label.length * fontSize + 2 * TAB_PADDING);
  let left = -widths.reduce((sum, width) => sum + width, 0) / 2;
  return widths.map(width => {
    left += width;
    return left - width / 2;
  });
};

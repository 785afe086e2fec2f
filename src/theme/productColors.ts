/** Colours that only the product page uses. */
export const productColors = {
  help: '#799ae4',
  note: '#777',
  rule: '#e3e5e9',
  unavailable: 'rgb(204,204,204)',
  couponTick: '#7198de',
  videoBackground: '#292929',
  videoText: '#b6bccd',
  videoBar: '#e1e1e1',
  chosenVideo: '#8f713c',
} as const;

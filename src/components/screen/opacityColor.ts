import { processColor } from 'react-native';

/**
 * Takes the place of the library `color` in React Navigation, which would load its tables at every start and only
 * reads and sets an opacity. See metro.config.js and vite.config.mts.
 */
export default (color: string) => {
  const argb = Number(processColor(color)) >>> 0;
  const [red, green, blue] = [16, 8, 0].map(shift => (argb >>> shift) & 255);
  return {
    alpha: (opacity?: number) =>
      opacity === undefined ? (argb >>> 24) / 255 : `rgba(${red}, ${green}, ${blue}, ${opacity})`,
  };
};

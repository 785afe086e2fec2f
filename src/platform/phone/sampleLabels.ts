import { hosts } from '@/config/settings';
import { reach } from '../backend';

/** Pictures for the simulated camera and photo library. The stand-in recognises the first three. */
export const sampleLabels = {
  known: { title: '酒标一（可识别）', path: '/bottle/2011.png' },
  known2: { title: '酒标二（可识别）', path: '/bottle/1001.png' },
  known3: { title: '酒标三（可识别）', path: '/bottle/1088.png' },
  unknown: { title: '未收录的酒标', path: '/images/unknown-label.png' },
};

export type SampleLabel = keyof typeof sampleLabels;

export const sampleOptions = Object.entries(sampleLabels).map(
  ([name, { title }]) => [title, name] as [string, SampleLabel],
);

/** Any other name gives the first sample. */
export const sampleAddress = (name: string) =>
  reach(`https://${hosts.image.Pro}${(sampleLabels[name as SampleLabel] ?? sampleLabels.known).path}`);

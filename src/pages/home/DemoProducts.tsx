import { homeDemoData } from '@/data/homeDemoData';
import type { HomeTaps } from './HomeTaps';
import { WideProduct } from './WideProduct';

/** Fills the page until the user has accepted the privacy terms. */
export const DemoProducts = ({ taps }: { taps: HomeTaps }) =>
  homeDemoData.map((item, index) => (
    <WideProduct key={item.Id} item={item} index={index} sumLength={homeDemoData.length} taps={taps} />
  ));

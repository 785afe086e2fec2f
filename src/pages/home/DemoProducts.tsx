import { homeDemoData } from '@/data/homeDemoData';
import type { HomeNavigator } from './homeNavigator';
import { WideProduct } from './WideProduct';

/** Fills the page until the user has accepted the privacy terms. */
export const DemoProducts = ({ nav }: { nav: HomeNavigator }) =>
  homeDemoData.map((item, index) => (
    <WideProduct key={item.Id} item={item} index={index} sumLength={homeDemoData.length} nav={nav} />
  ));

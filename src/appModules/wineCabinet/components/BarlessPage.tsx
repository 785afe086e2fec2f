import type { ComponentProps } from 'react';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { Colors } from '../constants/CabinetColors';

/** A black page with nothing but the status bar above its content. */
export const BarlessPage = (props: Pick<ComponentProps<typeof Page>, 'overlay' | 'children'>) => (
  <Page backgroundColor={Colors.black} bar={<CustomStatusBar theme={themeSet.BLACK_THEME} />} {...props} />
);

import type { ComponentProps } from 'react';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { Colors } from '../constants/VirCabinetColors';
import { VirCabinetNavBar } from './VirCabinetNavBar';

type Props = Pick<
  ComponentProps<typeof Page>,
  'title' | 'onBack' | 'bar' | 'overlay' | 'avoidKeyboard' | 'children'
>;

/** A `Page` in black, with the dark bar and a back arrow unless it brings a `bar` of its own. */
export const VirCabinetPage = ({ title, onBack, ...page }: Props) => (
  <Page
    backgroundColor={Colors.black}
    bar={
      <VirCabinetNavBar
        title={title}
        theme={themeSet.WHITE_THEME}
        textColor={Colors.d1d1d1}
        textFontSize={18}
        viewBackgroundColor={Colors.black}
        leftIcon="icon-arrow-left"
        leftPress={onBack}
      />
    }
    {...page}
  />
);

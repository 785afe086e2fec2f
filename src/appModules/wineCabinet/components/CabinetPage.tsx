import { type ComponentProps, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/screen/Page';
import { BackContext } from '@/components/screen/PageContext';
import { Colors } from '../constants/CabinetColors';
import { CabinetNavBar, type CabinetNavBarProps } from './CabinetNavBar';

interface Props
  extends Pick<
      ComponentProps<typeof Page>,
      'onBack' | 'overlay' | 'bottomInset' | 'avoidKeyboard' | 'children'
    >,
    Pick<
      CabinetNavBarProps,
      'title' | 'rightIcon' | 'rightLabel' | 'rightPress' | 'customRightView' | 'rightViewWidth'
    > {
  footer?: ReactNode;
}

/** A `Page` in the cabinet's black, with its bar and a back arrow. */
export const CabinetPage = ({
  onBack,
  overlay,
  bottomInset,
  avoidKeyboard,
  footer,
  children,
  ...bar
}: Props) => {
  const goBack = useContext(BackContext);
  return (
    <Page
      backgroundColor={Colors.black}
      bar={<CabinetNavBar leftIcon="icon-arrow-left" leftPress={onBack ?? goBack} {...bar} />}
      overlay={overlay}
      bottomInset={bottomInset}
      avoidKeyboard={avoidKeyboard}
    >
      <View style={styles.body}>{children}</View>
      {footer}
    </Page>
  );
};

const styles = StyleSheet.create({ body: { flex: 1 } });

import { type ComponentProps, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HKHeaderProps } from '@/components/screen/bars/HKHeader';
import { HKHeaderWithStatusBar } from '@/components/screen/bars/HKHeaderWithStatusBar';
import { Page } from '@/components/screen/Page';
import { BackContext } from '@/components/screen/PageContext';
import { ColorInfo } from '@/theme/hkColors';

interface Props extends Omit<ComponentProps<typeof Page>, 'title'>, Omit<HKHeaderProps, 'title'> {
  title?: string | HKHeaderProps['title'];
}

/** `Page` with the shop's header and background. `headerLeft={null}` hides the back arrow. */
export const HKPage = ({ title, headerLeft, headerRight, onBack, ...page }: Props) => {
  const goBack = useContext(BackContext);
  const header = (
    <View style={styles.header}>
      <HKHeaderWithStatusBar
        headerLeft={
          headerLeft === undefined ? { type: 'LeftGoBackButton', onPress: onBack ?? goBack } : headerLeft
        }
        title={typeof title === 'string' ? { type: 'Title', text: title } : title}
        headerRight={headerRight}
      />
    </View>
  );
  return <Page backgroundColor={ColorInfo.bgf1f2f3} bar={header} {...page} />;
};

const styles = StyleSheet.create({ header: { borderBottomWidth: 1, borderBottomColor: ColorInfo.bgf1f2f3 } });

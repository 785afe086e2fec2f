import { type ComponentProps, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HKHeaderProps } from '@/components/screen/bars/HKHeader';
import { HKHeaderWithStatusBar } from '@/components/screen/bars/HKHeaderWithStatusBar';
import { Page } from '@/components/screen/Page';
import { BackContext } from '@/components/screen/PageContext';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';
import type { HKNavigation } from '../hkParams';
import { selectIsHKLoggedIn } from '../utils/hkLogin';
import { LoginPrompt } from './LoginPrompt';

interface Props extends Omit<ComponentProps<typeof Page>, 'title'>, Omit<HKHeaderProps, 'title'> {
  title?: string | HKHeaderProps['title'];
  /** For pages that only a customer who is logged in can use. Others get a way to the login, opened here. */
  loginNavigation?: HKNavigation;
}

/** `Page` with the shop's header and background. `headerLeft={null}` hides the back arrow. */
export const HKPage = ({ title, headerLeft, headerRight, onBack, loginNavigation, ...page }: Props) => {
  const goBack = useContext(BackContext);
  const isLoggedIn = useAppSelector(selectIsHKLoggedIn);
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
  const frame = { backgroundColor: ColorInfo.bgf1f2f3, bar: header, ...page };
  if (isLoggedIn || !loginNavigation) return <Page {...frame} />;
  return (
    <Page {...frame} status="ready" footer={null}>
      <LoginPrompt navigation={loginNavigation} />
    </Page>
  );
};

const styles = StyleSheet.create({ header: { borderBottomWidth: 1, borderBottomColor: ColorInfo.bgf1f2f3 } });

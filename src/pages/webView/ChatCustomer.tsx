import { useEffect, useState } from 'react';
import { Page } from '@/components/screen/Page';
import { DeviceEvents } from '@/constants/events';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import { eventBus } from '@/utils/eventBus';
import WebViewContainer from '@/webContainer/WebViewContainer';
import { chatUrl } from './chatUrl';

/** The chat with the shop's customer service. */
export default function ChatCustomer({ navigation, params }: RootPageProps<'ChatCustomer'>) {
  const [customUrl] = useState(() => chatUrl(params));
  // The adviser's messages have been read here.
  useEffect(() => () => eventBus.emit(DeviceEvents.setAppIconBadgeNumber, {}), []);
  return (
    <Page bar={null} avoidKeyboard={osIsAndroid}>
      <WebViewContainer navigation={navigation} customUrl={customUrl} />
    </Page>
  );
}

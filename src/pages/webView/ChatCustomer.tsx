import { useState } from 'react';
import { View } from 'react-native';
import type { RootPageProps } from '@/navigation/rootParams';
import WebViewContainer from '@/webContainer/WebViewContainer';
import { chatUrl } from './chatUrl';
import { webPageStyles } from './webPageStyles';

/** The chat with the shop's customer service. */
export default function ChatCustomer({ navigation, params }: RootPageProps<'ChatCustomer'>) {
  const [customUrl] = useState(() => chatUrl(params));
  return (
    <View style={webPageStyles.pageAboveAll}>
      <WebViewContainer navigation={navigation} customUrl={customUrl} />
    </View>
  );
}

import { useEffect } from 'react';
import { createSubAppStack } from '@/components/screen/createSubAppStack';
import type { RootPageProps } from '@/navigation/rootParams';
import { retainHKSession } from './hkSession';
import { hkRoutes } from './routes';

const { Stack, preload } = createSubAppStack(hkRoutes, 'HKIndexTabContain', { single: ['Login'] });

/** The Hong Kong shop's stack. A link to one of its pages opens a second one above an open shop. */
export default function HKContain({ navigation, params }: RootPageProps<'HKContain'>) {
  useEffect(retainHKSession, []);
  return <Stack params={params} screenProps={{ homeNavigation: navigation }} />;
}

HKContain.preload = preload;

import { useState } from 'react';
import { type RefreshControlProps, RefreshControl as SystemRefreshControl } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';

/**
 * Pull to refresh. An iPhone neither starts nor ends its spinner on a page that another covers: it would stand still
 * above a gap when the customer returns. So a covered page has none, also for the rest of a refresh that still runs.
 */
export const RefreshControl = ({ refreshing, ...props }: RefreshControlProps) => {
  const isFocused = useIsFocused();
  const [wasCovered, setWasCovered] = useState(false);
  const isHidden = refreshing && (wasCovered || !isFocused);
  if (isHidden !== wasCovered) setWasCovered(isHidden);
  return <SystemRefreshControl {...props} refreshing={refreshing && !isHidden} />;
};

import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';

/** For each open shop, the last event that closed one of its pages. */
const handled = new WeakMap<object, object>();

/**
 * Closes a page on `oldPageGoBack`. The lowest page hears the event first and takes those above it along; if they
 * went back too, they would find their stack gone and leave the shop.
 */
export const closeOldPage = (
  page: { onBack(): void; props: { screenProps: SubAppScreenProps } },
  change: object,
) => {
  const shop = page.props.screenProps.homeNavigation;
  if (handled.get(shop) === change) return;
  handled.set(shop, change);
  page.onBack();
};

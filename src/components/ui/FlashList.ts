import { FlashList } from '@shopify/flash-list';
import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

// After its data has become shorter, FlashList may still draw or measure a row that is gone, and throws because
// that row has no layout. This can go with the release that closes Shopify/flash-list#2291 and #2440.
const manager = RecyclerViewManager.prototype;
const { getRenderStack } = manager;

manager.getRenderStack = function () {
  const rows = getRenderStack.call(this);
  for (const [key, { index }] of rows) if (index >= this.getDataLength()) rows.delete(key);
  return rows;
};

manager.getLayout = function (index) {
  return this.tryGetLayout(index) ?? { x: 0, y: 0, width: 0, height: 0 };
};

export { FlashList };

// The native side of react-native-pager-view: what it reports on each system.

const scroll = (position, offset = 0) => ['topPageScroll', { position, offset }];
const select = position => ['topPageSelected', { position }];
const state = pageScrollState => ['topPageScrollStateChanged', { pageScrollState }];

export const createPagers = ({ os, send }) => {
  const report = (pager, page, events) => {
    pager.view.page = page;
    for (const event of events) send(pager, ...event);
  };
  return {
    mount: pager => report(pager, pager.props.initialPage, [select(pager.props.initialPage)]),
    command(pager, name, [page]) {
      const end = [scroll(page), state('idle')];
      if (name !== 'setPage') report(pager, page, [select(page)]);
      else if (os === 'android') report(pager, page, [state('settling'), scroll(page), select(page), ...end]);
      else report(pager, page, [select(page), ...end]);
    },
    swipe(pager, page) {
      const from = Math.min(page, pager.view.page);
      // Android selects a page once it has settled, iOS while it still moves.
      const end = os === 'android' ? [scroll(page), select(page)] : [select(page), scroll(page)];
      report(pager, page, [state('dragging'), scroll(from, 0.5), state('settling'), ...end, state('idle')]);
    },
  };
};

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
    mount: pager =>
      report(pager, pager.props.initialPage, os === 'android' ? [select(pager.props.initialPage)] : []),
    command(pager, name, [page]) {
      const end = [scroll(page), state('idle')];
      if (os === 'android') report(pager, page, [state('settling'), select(page), ...end]);
      else report(pager, page, [select(page), ...(name === 'setPage' ? end : [])]);
    },
    swipe(pager, page) {
      const from = Math.min(page, pager.view.page);
      // On iOS a vertical pager selects no page.
      const selected = os === 'ios' && pager.props.orientation === 'vertical' ? [] : [select(page)];
      const start = [state('dragging'), scroll(from, 0.5), state('settling')];
      report(pager, page, [...start, ...selected, scroll(page), state('idle')]);
    },
  };
};

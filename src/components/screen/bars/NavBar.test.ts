import { expect, test } from 'vitest';
import { titleMargins } from './NavBar';

test.each([
  ['no button', {}, undefined, { marginLeft: 6, marginRight: 0 }],
  [
    'close and bind',
    { leftCloseVisible: true, rightBindCabinetBtnVisible: true },
    undefined,
    { marginLeft: 0, marginRight: 16.5 },
  ],
  [
    'collect, edit and share',
    { rightCollectBtnVisible: true, rightEditTextVisible: true, rightShareBtnVisible: true },
    undefined,
    { marginLeft: 96, marginRight: 0 },
  ],
  ['a width of its own', { rightShareBtnVisible: true }, 100, { marginLeft: 55, marginRight: 0 }],
])('the title stays in the middle with %s', (_, shown, width, margins) =>
  expect(titleMargins(shown, width)).toMatchObject(margins),
);

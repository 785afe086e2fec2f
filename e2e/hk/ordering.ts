import { MEMBER, PASSWORD } from '../scenes/scene';
import type { App } from '../support/App';

/** Opens a page of the shop as a link does. */
export const openShopPage = async (app: App, route: string, initialRouteParams: object = {}) => {
  await app.push('HKContain', { initialRouteName: route, initialRouteParams });
  await app.topIs(route);
  await app.settle();
};

export const openOrders = async (app: App, orderState: string, params: object = {}) => {
  await app.start({ member: true });
  await openShopPage(app, 'OrderListPage', { orderState, ...params });
};

/** Logs in to the shop from a page that asks for it, which then shows again. */
export const logInToShop = async (app: App) => {
  await app.pressButton('登录');
  await app.topIs('Login');
  await app.top.getByPlaceholder('请输入手机号/邮箱').fill(MEMBER);
  await app.top.getByPlaceholder('请输入密码').fill(PASSWORD);
  await app.press(app.top.getByText('登 录'));
};

/** Presses a button of the dialog above the page. */
export const answerDialog = (app: App, name: string) =>
  app.press(app.page.getByRole('button', { name, exact: true }).last());

export const pay = async (
  app: App,
  ability: 'alipay' | 'weChatPay' | 'unionPay',
  value: unknown,
  delayMs = 0,
) => {
  await app.topIs('Payment');
  await app.page.evaluate(answer => window.phone.answer(answer.ability, answer.value, answer.delayMs), {
    ability,
    value,
    delayMs,
  });
  await app.top
    .getByLabel({ alipay: '支付宝', weChatPay: '微信支付', unionPay: '银联支付' }[ability])
    .click();
  await app.pressButton('去付款');
};

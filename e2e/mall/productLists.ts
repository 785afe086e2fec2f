import type { App } from '../harness';

export const LIST = '/Product/GetIndexProductBySkip';

export const tap = async (app: App, name: string | RegExp) => {
  await app.nextPress();
  await app.top.getByRole('button', { name, exact: true }).click();
};

/** The newest list request: body and query together. */
export const lastList = async (app: App) => {
  const { query = {}, body } = (await app.requests(LIST)).at(-1) ?? {};
  return { ...body, ...query };
};

export const cards = (app: App) => app.top.getByRole('button', { name: /¥|￥/ });

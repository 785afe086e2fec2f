import type { App } from '../harness';

export const LIST = '/Product/GetIndexProductBySkip';

/** The newest list request: body and query together. */
export const lastList = async (app: App) => {
  const { query = {}, body } = (await app.lastRequest(LIST)) ?? {};
  return { ...body, ...query };
};

export const cards = (app: App) => app.top.getByRole('button', { name: /¥|￥/ });

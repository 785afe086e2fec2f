import { hostName } from '@/config/hosts';
import { type App, expect, type StartOptions } from '../harness';

export const OWNER = '13800138002';

export const openCabinetList = async (app: App, options: StartOptions = {}) => {
  await app.start({ member: OWNER, ...options });
  await app.push('WineCabinetContain');
  await app.topIs('BindCabinet');
};

export const openCabinet = async (app: App, name = '客厅酒柜') => {
  await openCabinetList(app);
  await press(app, name);
  await app.topIs('IndexTabContain');
};

/** Presses the uncovered button with this label or text, once the double-tap guard allows it. */
export const press = async (app: App, name: string) => {
  const { page } = app;
  const uncovered = page.locator(':not([aria-hidden="true"] *):visible');
  const target = page
    .getByLabel(name, { exact: true })
    .or(page.getByText(name, { exact: true }))
    .and(uncovered)
    .last();
  await target.waitFor();
  await app.nextPress();
  await target.click();
};

export const openTab = (app: App, name: string) => app.top.getByRole('tab', { name }).click();

export const expectText = (app: App, text: string) => expect(app.page.getByText(text).last()).toBeVisible();

export const lastRequest = async (app: App, path: string) => (await app.requests(path)).at(-1);

/** Another member binds the cabinet on their phone. */
export const takeOver = async (app: App, cabinetCode: string) => {
  const { headers } = (await lastRequest(app, 'GetAllCabinetsAndNoticesByShopUserName'))!;
  await app.page.request.post(
    `${app.origin}/_host/${hostName('cabinetApi')}/api/shopapp/UserBindingCabinet`,
    {
      headers: { AuthHeaderKey: headers.authheaderkey! },
      form: { userName: '13800138000', cabinetCode, number: 2 },
    },
  );
};

export const drag = async ({ page }: App, from: { x: number; y: number }, dx: number, dy: number) => {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + dx, from.y + dy, { steps: 6 });
  await page.mouse.up();
};

export const pullToRefresh = (app: App) => drag(app, { x: 20, y: 120 }, 0, 260);

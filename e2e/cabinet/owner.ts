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
  await app.pressText(name);
  await app.topIs('IndexTabContain');
};

export const openTab = (app: App, name: string) => app.top.getByRole('tab', { name }).click();

export const expectText = (app: App, text: string) => expect(app.page.getByText(text).last()).toBeVisible();

/** Another member binds the cabinet on their phone. */
export const takeOver = async (app: App, cabinetCode: string) => {
  const { headers } = (await app.lastRequest('GetAllCabinetsAndNoticesByShopUserName'))!;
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

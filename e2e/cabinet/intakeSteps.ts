import type { App, StartOptions } from '../harness';

export const startAsOwner = (app: App, phone: StartOptions['phone'] = {}, os?: StartOptions['os']) =>
  app.start({
    member: '13800138002',
    os,
    phone: { lens: 'known', permissions: { camera: 'granted', location: 'granted' }, ...phone },
  });

export const openCabinet = async (app: App, name: string, home: string) => {
  await app.push('WineCabinetContain');
  await app.topIs('BindCabinet');
  await app.pressText(name);
  await app.topIs(home);
};

/** From the camera to the page that follows the recognition. */
export const photographLabel = async (app: App, next: string) => {
  await shoot(app, 'DiscernPhotoPreview');
  await app.pressText('确定');
  await app.topIs(next);
};

export const shoot = async (app: App, next: string) => {
  await app.topIs('TakingPhotoForDiscern');
  await app.top.getByLabel('拍摄帮助').waitFor();
  await app.top.getByLabel('拍照', { exact: true }).click();
  await app.topIs(next);
};

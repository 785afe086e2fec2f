// Run by `npm run scenes`.
import { test } from '../harness';
import { scenes } from '.';
import { open, prepare } from './play';

const { SCENES_OUT, SCENES_WIDTH = '390', SCENES_OS, SCENES_GUEST } = process.env;

test.use({ viewport: { width: Number(SCENES_WIDTH), height: 844 } });

for (const scene of scenes)
  test(scene.id, async ({ app, page }) => {
    const who = scene.who ?? (SCENES_GUEST ? 'guest' : 'member');
    try {
      await prepare(app, { ...scene, who }, SCENES_OS === 'ios' ? 'ios' : 'android');
      await open(app, scene);
    } finally {
      await app.settle(500);
      await page.screenshot({ path: `${SCENES_OUT}/${scene.id.replace(/[/ ]/g, '-')}.png` });
    }
  });

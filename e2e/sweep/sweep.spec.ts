import { expect } from '../harness';
import { scenes } from '../scenes';
import type { Scene } from '../scenes/scene';
import { affects, faults, fieldsOf, nullField } from './faults';
import { test } from './fixtures';
import { Sweep } from './Sweep';

const isLong = process.env.SWEEP === 'long';

/** The faults come first, while nothing is cached; the true responses then show that they did no lasting damage. */
const shortForm = async (sweep: Sweep, scene: Scene) => {
  const requests = [...(await sweep.run({ label: 'cut', faultFor: () => faults.cut })).values()];
  if (requests.some(({ isWebPage }) => !isWebPage))
    await sweep.run({ label: 'null data', faultFor: () => faults['null data'] });
  if (requests.length > 0) await sweep.run({ label: 'true responses' });
  if (scene.params && !scene.via) await sweep.run({ label: 'no params', withoutParams: true });
};

const longForm = async (sweep: Sweep, scene: Scene) => {
  const requests = [...(await sweep.run({ label: 'true responses', relaunch: true }))];
  for (const [kind, fault] of Object.entries(faults)) {
    const affected = requests.filter(([, { body }]) => affects(fault, body));
    if (affected.length > 0) await sweep.run({ label: kind, faultFor: () => fault, relaunch: true });
    if (requests.length === 1 || !['cut', 'null data', 'rejected'].includes(kind)) continue;
    for (const [only] of affected)
      await sweep.run({
        label: `${only} ${kind}`,
        faultFor: key => (key === only ? fault : undefined),
        relaunch: true,
      });
  }

  // Round n sets the n-th field of every response to null.
  const fields = requests.map(([key, { body }]) => [key, fieldsOf(body)] as const);
  for (let round = 0; fields.some(([, paths]) => paths[round]); round++) {
    const nulled = new Map(fields.flatMap(([key, paths]) => (paths[round] ? [[key, paths[round]!]] : [])));
    await sweep.run({
      label: [...nulled].map(([key, path]) => `${key.split('/').pop()} ${path} null`).join(' + '),
      faultFor: key => (nulled.has(key) ? nullField(nulled.get(key)!) : undefined),
      targets: [...nulled.keys()],
    });
  }

  sweep.switchTo(scene.who, 'ios');
  await shortForm(sweep, scene);
  if (scene.who) return;
  sweep.switchTo('guest', 'android');
  await shortForm(sweep, scene);
};

for (const scene of scenes)
  test(scene.id, async ({ app }) => {
    test.setTimeout(isLong ? 0 : 120_000);
    const sweep = await Sweep.of(app, scene);
    try {
      await shortForm(sweep, scene);
      if (isLong) await longForm(sweep, scene);
    } finally {
      // The reporter prints failures only at the end of the run.
      for (const finding of sweep.findings) console.log(`FINDING ${scene.id} ${finding}`);
    }
    expect(sweep.findings).toEqual([]);
  });

test('the sweep notices a broken text and a crashed page', async ({ app }) => {
  const scene = scenes.find(({ route }) => route === 'MessageItemListPage')!;
  const sweep = await Sweep.of(app, { ...scene, requests: /GetPageByType/ });
  for (const Title of ['undefined 已发货', { not: 'text' }]) {
    const body = { ResultState: true, ResultData: { Total: 1, Data: [{ Id: 1, Type: 0, Title }] } };
    await sweep.run({ label: `title ${JSON.stringify(Title)}`, faultFor: () => ({ change: () => body }) });
  }
  expect(sweep.findings.join()).toMatch(/undefined 已发货.*React error #31/s);
});

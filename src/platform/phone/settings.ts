import { showBox } from './box';
import { permissionSelects } from './controls';
import { h } from './dom';

/** The app's page in the phone's settings. */
export const openSettings = () =>
  showBox({
    title: '设置 · 澄醴阁',
    extra: h('div', {}, ...permissionSelects()),
    choices: [{ label: '返回应用', value: undefined }],
  });

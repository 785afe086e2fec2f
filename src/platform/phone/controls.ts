import { addStyle, h } from './dom';
import { permissionTexts } from './permissions';
import { phone, phoneSetting } from './phone';
import type { PermissionName, PhoneSettings } from './phone.types';

type Options<Value> = [label: string, value: Value][];

export const row = (label: string, ...controls: HTMLElement[]) =>
  h('label', { className: 'phone-row' }, h('span', {}, label), ...controls);

export const select = <Value>(
  options: Options<Value>,
  now: Value,
  onChange: (value: Value) => void = () => {},
) =>
  h(
    'select',
    { onchange: ({ target }) => onChange(options[(target as HTMLSelectElement).selectedIndex]![1]) },
    ...options.map(([label, value]) => h('option', { selected: value === now }, label)),
  );

export const settingSelect = <Name extends keyof PhoneSettings>(
  label: string,
  name: Name,
  options: Options<PhoneSettings[Name]>,
) =>
  row(
    label,
    select(options, phoneSetting(name), value => phone.set(name, value)),
  );

export const permissionSelects = () => [
  ...(Object.keys(permissionTexts) as PermissionName[]).map(name =>
    row(
      permissionTexts[name],
      select(
        [
          ['每次询问', 'ask'],
          ['允许', 'granted'],
          ['拒绝', 'denied'],
          ['不再询问', 'never'],
        ],
        phoneSetting('permissions')[name] ?? 'ask',
        state => phone.set('permissions', { ...phoneSetting('permissions'), [name]: state }),
      ),
    ),
  ),
  settingSelect('通知', 'notifications', [
    ['允许', true],
    ['拒绝', false],
  ]),
];

addStyle(`
.phone-row { display: flex; align-items: center; gap: 8px; min-height: 30px; }
.phone-row span { flex: 1; white-space: nowrap; }
.phone select { box-sizing: border-box; height: 28px; min-width: 0; padding: 0 4px; border: 1px solid #d9d3cb;
  border-radius: 6px; background: #fff; color: inherit; font: inherit; }
.phone-row select, .phone-row input { width: 92px; }
`);

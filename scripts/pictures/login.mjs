// Pictures of the login pages.
import { emblem, gradient, red } from './kit.mjs';

const phone = `<g transform="translate(166 34)">
  <rect width="42" height="76" rx="7" fill="#31333a"/>
  <rect x="3" y="3" width="36" height="70" rx="4.500" fill="#fff"/>
  <circle cx="21" cy="33" r="12" fill="${red}"/>
  <path d="M15.500 33.500L19.500 37.500L27 29.500" fill="none" stroke="#fff" stroke-width="2.600" stroke-linecap="round" stroke-linejoin="round"/>
  <rect x="9" y="54" width="24" height="4" rx="2" fill="#e6e2df"/>
  <rect x="13" y="62" width="16" height="4" rx="2" fill="#f0edeb"/>
</g>`;

/** A phone confirming a computer's login. */
export const computerLogin = {
  file: 'src/img/computerLogin.png',
  width: 240,
  height: 120,
  svg: `<defs>${gradient(
    'screen',
    [
      [0, '#fbf3ea'],
      [1, '#f4e3df'],
    ],
    { y: 1 },
  )}</defs>
  <ellipse cx="118" cy="112" rx="104" ry="6" fill="#f1eeec"/>
  <rect x="38" y="10" width="134" height="88" rx="7" fill="#31333a"/>
  <rect x="43" y="15" width="124" height="76" rx="3" fill="url(#screen)"/>
  ${emblem(79, 27, 52, red)}
  <path d="M22 98H188L181 106Q179 108 176 108H34Q31 108 29 106Z" fill="#c9c6c4"/>
  <path d="M90 98H120V99Q120 102 117 102H93Q90 102 90 99Z" fill="#aaa6a3"/>
  ${phone}`,
};

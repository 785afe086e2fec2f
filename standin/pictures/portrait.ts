import { linearDown, picture } from './svg';

/** The adviser: dark hair tied back, a sommelier's jacket with the golden grape on it. */
export const adviserPortrait = () =>
  picture(
    240,
    240,
    `<defs>${linearDown('wall', [0, '#f6e7d3'], [1, '#e2c49f'])}${linearDown('skin', [0, '#f9dcc4'], [1, '#f0c6a8'])}${linearDown('coat', [0, '#5a1b2a'], [1, '#3b0f1b'])}</defs>`,
    '<rect width="240" height="240" fill="url(#wall)"/>',
    '<path d="M0 150Q60 120 120 138T240 126V240H0Z" fill="#fff" opacity=".25"/>',
    // Behind the face: hair and its knot.
    '<circle cx="151" cy="47" r="19" fill="#2b1c1a"/><path d="M74 108C66 58 92 36 122 36S176 60 168 108C166 124 160 134 150 138H92C82 134 76 124 74 108Z" fill="#33211e"/>',
    // Neck and jacket.
    '<path d="M103 138H139V174L121 204L103 174Z" fill="#e6b797"/>',
    '<path d="M26 240C28 200 52 184 100 172L121 196L142 172C190 184 212 200 214 240Z" fill="url(#coat)"/><path d="M100 170L121 197L142 170L150 178L121 226L92 178Z" fill="#fffaf3"/><path d="M100 170L88 186L112 226L121 212ZM142 170L154 186L130 226L121 212Z" fill="#6d2334"/>',
    // Face.
    '<ellipse cx="78" cy="112" rx="7" ry="11" fill="#f0c6a8"/><ellipse cx="164" cy="112" rx="7" ry="11" fill="#f0c6a8"/>',
    '<path d="M80 98C80 66 98 56 121 56S162 66 162 98C162 132 144 154 121 154S80 132 80 98Z" fill="url(#skin)"/>',
    '<path d="M76 108C74 74 88 46 124 46C154 46 170 70 166 108C160 94 152 84 140 74C126 90 98 92 86 90C80 96 77 102 76 108Z" fill="#33211e"/><path d="M138 74C126 88 104 92 88 90" fill="none" stroke="#58403a" stroke-width="2" opacity=".7"/>',
    '<path d="M93 99Q101 94 109 98M133 98Q141 94 149 99" fill="none" stroke="#4a302a" stroke-width="2.600" stroke-linecap="round"/>',
    '<ellipse cx="102" cy="110" rx="4" ry="5" fill="#2b1c1a"/><ellipse cx="140" cy="110" rx="4" ry="5" fill="#2b1c1a"/><circle cx="103.500" cy="108" r="1.400" fill="#fff"/><circle cx="141.500" cy="108" r="1.400" fill="#fff"/>',
    '<path d="M121 112Q118 122 122 124" fill="none" stroke="#d99f80" stroke-width="2.200" stroke-linecap="round"/><path d="M109 133Q121 144 133 133Q121 137 109 133Z" fill="#b8414c" stroke="#b8414c" stroke-width="2" stroke-linejoin="round"/>',
    '<circle cx="92" cy="124" r="7" fill="#ee9f8b" opacity=".35"/><circle cx="150" cy="124" r="7" fill="#ee9f8b" opacity=".35"/>',
    // The grape.
    '<g fill="#e3b45f"><circle cx="171" cy="208" r="3.200"/><circle cx="177.500" cy="208" r="3.200"/><circle cx="174.200" cy="213.500" r="3.200"/><path d="M174 203Q176 199 180 200Q179 204 174 203Z"/></g>',
  );

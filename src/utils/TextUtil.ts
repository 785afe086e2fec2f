/** Spaces of several widths as HTML character references, for texts that are rendered as HTML. */
export const TextUtil = {
  PLACEHOLDER_EN_SPACING: '&#32;',
  PLACEHOLDER_EN_SPACING_WITHOUT_LF: '&#160;',
  PLACEHOLDER_CN_SPACING: '&#12288;',
  PLACEHOLDER_CN_FONT_HALF: '&#8194;',
  PLACEHOLDER_CN_FONT: '&#8195;',
  PLACEHOLDER_CN_FONT_QUARTER: '&#8197;',
} as const;

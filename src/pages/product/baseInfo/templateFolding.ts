import type { PictureTemplate } from '@/store/productDetail/records';

const UNFOLD_MARKER = 1;
const FOLD_MARKER = 2;
const FOLDED = 3;

/** The templates that taps have folded or unfolded, by index. */
export type ShownTemplates = Record<number, boolean | undefined>;

const isHiddenAtFirst = ({ ImageType }: PictureTemplate) => ImageType === FOLD_MARKER || ImageType === FOLDED;
const isMarker = ({ ImageType }: PictureTemplate) => ImageType === UNFOLD_MARKER || ImageType === FOLD_MARKER;

export const isShown = (templates: PictureTemplate[], shown: ShownTemplates, index: number) =>
  shown[index] ?? !isHiddenAtFirst(templates[index]!);

/** A marker folds or unfolds; any other picture opens the gallery, which holds the folded ones too. */
export const tapTemplate = (
  templates: PictureTemplate[],
  shown: ShownTemplates,
  index: number,
): { shown: ShownTemplates } | { images: string[]; imageIndex: number } => {
  const tapped = templates[index]!;
  if (!isMarker(tapped)) {
    const pictures = templates.filter(template => !isMarker(template));
    return { images: pictures.map(({ Content }) => Content), imageIndex: pictures.indexOf(tapped) };
  }
  const next = { ...shown, [index]: false };
  templates.forEach((template, other) => {
    if (tapped.ImageType === UNFOLD_MARKER) {
      if (isHiddenAtFirst(template)) next[other] = true;
    } else if (template.ImageType === UNFOLD_MARKER) next[other] = true;
    else if (template.ImageType === FOLDED) next[other] = false;
  });
  return { shown: next };
};

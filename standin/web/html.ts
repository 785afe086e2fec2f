/** Finished markup. Only the `html` tag makes it, so that texts never turn into tags by accident. */
export class Markup {
  constructor(readonly text: string) {}
}

type Piece = Markup | string | number | false | null | undefined;

/** html`<b>${name}</b>`: texts are escaped, markup and lists of it are put in as they are. */
export const html = (parts: TemplateStringsArray, ...values: (Piece | Piece[])[]): Markup =>
  new Markup(String.raw({ raw: parts }, ...values.map(value => [value].flat().map(written).join(''))));

const written = (piece: Piece) => {
  if (piece instanceof Markup) return piece.text;
  if (piece === false || piece == null) return '';
  return String(piece).replace(/[&<>"']/g, char => `&#${char.charCodeAt(0)};`);
};

import type { OnTextComposition } from './types';

export const onTextComposition: OnTextComposition = undefined;

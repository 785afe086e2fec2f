/** Given to every long list: rows far off the screen are detached. */
export const defaultValue = { removeClippedSubviews: true };

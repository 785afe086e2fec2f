/** For the product page, which detaches what is scrolled away. Long lists are `FlashList`s. */
export const defaultValue = { removeClippedSubviews: true };

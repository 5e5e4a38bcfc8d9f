export const isFirefox = (): boolean => CSS.supports("-moz-appearance: none");

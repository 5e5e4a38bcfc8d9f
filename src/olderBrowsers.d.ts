// `tsconfig.safari.json` checks the client with DOM types from the time of Safari 16.4. This file
// adds the newer features that the client uses.

/** Safari 16.4 lacks these, so check that they exist before you use them. */
interface HTMLElement {
  popover: string | null;
  showPopover(): void;
  hidePopover(): void;
}
interface HTMLSelectElement {
  showPicker(): void;
}

/** Options that an older browser ignores. */
interface CheckVisibilityOptions {
  visibilityProperty?: boolean;
}

interface FocusOptions {
  focusVisible?: boolean;
}

/** The older types allow null here, but an element's text is never null. */
interface Element {
  get textContent(): string;
  set textContent(value: string | null);
}

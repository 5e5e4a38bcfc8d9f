/** Safari 16.4 lacks these, so check that they exist before you use them. */
interface HTMLElement {
  popover: string | null;
  showPopover(): void;
  hidePopover(): void;
}

/** Options that an older browser ignores. */
interface CheckVisibilityOptions {
  visibilityProperty?: boolean;
}

interface FocusOptions {
  focusVisible?: boolean;
}

/** The DOM types allow null here, but that is the value for documents, never for elements. */
interface Element {
  get textContent(): string;
  set textContent(value: string | null);
}

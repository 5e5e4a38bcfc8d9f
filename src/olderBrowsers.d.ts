/** What Safari 16.4 lacks and the client does without: whoever uses it must guard its absence. */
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

/** Its type alone was wider: only a document has no text. */
interface Element {
  get textContent(): string;
  set textContent(value: string | null);
}

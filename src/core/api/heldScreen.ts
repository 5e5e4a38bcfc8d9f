let isHeld = false;
let missed: (() => void) | undefined;

/**
 * Keeps the screen before its user although their sign-in ends, where it says what they can read
 * nowhere else. Answers the operation that lets it go.
 */
export function holdScreen(): () => void {
  isHeld = true;
  return () => {
    isHeld = false;
    const lead = missed;
    missed = undefined;
    lead?.();
  };
}

/** Leads away from the screen: at once, or when it is let go. */
export function leadAway(lead: () => void): void {
  if (isHeld) missed = lead;
  else lead();
}

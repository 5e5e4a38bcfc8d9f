let isHeld = false;
let missed: (() => void) | undefined;

/**
 * Keeps a screen open after the session has ended, if it shows something that the user can't read
 * anywhere else. Returns the function that releases it.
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

/** Leaves the screen now, or once it is released. */
export function leadAway(lead: () => void): void {
  if (isHeld) missed = lead;
  else lead();
}

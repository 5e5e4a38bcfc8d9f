let isHeld = false;
let postponed: (() => void) | undefined;

/**
 * Keeps a screen open after the session has ended, if it shows something that the user can't read
 * anywhere else. Returns the function that releases it.
 */
export function holdScreen(): () => void {
  isHeld = true;
  return () => {
    isHeld = false;
    const leave = postponed;
    postponed = undefined;
    leave?.();
  };
}

/** Calls `leave` now, or once the screen is released. */
export function leaveWhenReleased(leave: () => void): void {
  if (isHeld) postponed = leave;
  else leave();
}

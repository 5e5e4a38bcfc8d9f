/**
 * Shows a PIN in two groups, which are easier to read out and type. The gap is only CSS, so a
 * copied PIN contains no space.
 */
export function PinDigits({ pin }: { pin: string }) {
  return (
    <b className="pin-digits" translate="no">
      <span>{pin.slice(0, 4)}</span>
      <span>{pin.slice(4)}</span>
    </b>
  );
}

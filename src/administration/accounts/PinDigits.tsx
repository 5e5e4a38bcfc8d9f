/** A PIN in two groups, as it is read out and typed; copied, it is one number. */
export function PinDigits({ pin }: { pin: string }) {
  return (
    <b className="pin-digits" translate="no">
      <span>{pin.slice(0, 4)}</span>
      <span>{pin.slice(4)}</span>
    </b>
  );
}

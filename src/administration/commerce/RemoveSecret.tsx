import "./RemoveSecret.css";

/** Clears what a secret field has stored. */
export const RemoveSecret = ({ name, label }: { name: string; label: string }) => (
  <label className="remove-secret">
    <input type="checkbox" name={name} />
    {label}
  </label>
);

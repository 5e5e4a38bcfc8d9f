import "./RemoveSecret.css";

/** A checkbox: saving the form then deletes the saved value of a secret field. */
export const RemoveSecret = ({ name, label }: { name: string; label: string }) => (
  <label className="remove-secret">
    <input type="checkbox" name={name} />
    {label}
  </label>
);

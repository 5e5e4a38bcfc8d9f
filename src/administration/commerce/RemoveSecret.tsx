import "./RemoveSecret.css";

/** If this checkbox is checked, saving the form deletes the stored secret, such as a password. */
export const RemoveSecret = ({ name, label }: { name: string; label: string }) => (
  <label className="remove-secret">
    <input type="checkbox" name={name} />
    {label}
  </label>
);

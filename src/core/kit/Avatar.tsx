/** The round mark that stands for a person beside their name. */
export function Avatar({ name }: { name: string }) {
  return (
    <span className="avatar" aria-hidden="true" translate="no">
      {[...name.trim()][0]}
    </span>
  );
}

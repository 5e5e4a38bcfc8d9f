import { Icon } from "./Icon";

export function ErrorNotice({ error }: { error?: string }) {
  if (!error) return null;
  return (
    <div className="error" role="alert">
      <Icon name="AlertCircle" />
      <span>{error}</span>
    </div>
  );
}

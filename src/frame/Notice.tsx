import { AboveAll } from "../core/kit/AboveAll";
import { Icon } from "../core/kit/Icon";
import "./Notice.css";

export function Notice({ text }: { text: string }) {
  return (
    <AboveAll>
      <div className="toast" role="status">
        <Icon name="CheckCircle2" />
        {text}
      </div>
    </AboveAll>
  );
}

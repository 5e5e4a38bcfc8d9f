import { Icon } from "../core/kit/Icon";
import { TopLayer } from "../core/kit/TopLayer";
import "./Toast.css";

export function Toast({ text }: { text: string }) {
  return (
    <TopLayer>
      <div className="toast" role="status">
        <Icon name="CheckCircle2" />
        {text}
      </div>
    </TopLayer>
  );
}

import { Icon } from "../kit/Icon";
import { TopLayer } from "../kit/TopLayer";
import "./OfflineBanner.css";

export function OfflineBanner() {
  return (
    <TopLayer>
      <p className="offline-banner" role="status">
        <Icon name="WifiOff" size={17} />
        Brak internetu · nowe dane i zapisy będą dostępne po połączeniu.
      </p>
    </TopLayer>
  );
}

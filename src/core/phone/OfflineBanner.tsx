import { AboveAll } from "../kit/AboveAll";
import { Icon } from "../kit/Icon";
import "./OfflineBanner.css";

export function OfflineBanner() {
  return (
    <AboveAll>
      <p className="offline-banner" role="status">
        <Icon name="WifiOff" size={17} />
        Brak internetu · nowe dane i zapisy będą dostępne po połączeniu.
      </p>
    </AboveAll>
  );
}

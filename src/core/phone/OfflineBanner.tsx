import { Icon } from "../kit/Icon";
import { TopLayer } from "../kit/TopLayer";
import "./OfflineBanner.css";

/** It is always mounted, since screen readers only announce changes in a status that they know. */
export const OfflineBanner = ({ isOffline }: { isOffline: boolean }) => (
  <TopLayer>
    <div role="status">
      {isOffline && (
        <p className="offline-banner">
          <Icon name="WifiOff" size={17} />
          Brak internetu · nowe dane i zapisy będą dostępne po połączeniu.
        </p>
      )}
    </div>
  </TopLayer>
);

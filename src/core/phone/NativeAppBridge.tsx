import { Suspense, useEffect, useState } from "react";
import { lazyScreen } from "../loading/lazyScreen";
import { handleExportLinks } from "./handleExportLinks";
import { OfflineBanner } from "./OfflineBanner";
import { isNativeApp } from "./platform";

const PhoneEvents = lazyScreen<{ onConnection: (isConnected: boolean) => void }>(
  async () => (await import("./PhoneEvents")).PhoneEvents,
);

/**
 * Handles the phone app's events and links to exported files, and shows when the device is offline.
 */
export function NativeAppBridge() {
  const [isOnline, setOnline] = useState(navigator.onLine);

  useEffect(() => {
    const follow = () => setOnline(navigator.onLine);
    window.addEventListener("online", follow);
    window.addEventListener("offline", follow);
    return () => {
      window.removeEventListener("online", follow);
      window.removeEventListener("offline", follow);
    };
  }, []);

  useEffect(handleExportLinks, []);

  return (
    <>
      {isNativeApp && (
        <Suspense>
          <PhoneEvents onConnection={setOnline} />
        </Suspense>
      )}
      <OfflineBanner isOffline={!isOnline} />
    </>
  );
}

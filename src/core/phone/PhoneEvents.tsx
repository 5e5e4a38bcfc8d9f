import { App } from "@capacitor/app";
import { Network } from "@capacitor/network";
import { PushNotifications } from "@capacitor/push-notifications";
import { useEffect, useEffectEvent } from "react";
import { type NavigateOptions, useLocation, useNavigate } from "react-router";
import { isAppPath } from "../addresses";
import { isUuid } from "../text/uuid";
import { goBack } from "./goBack";
import { incomingAddress } from "./incomingAddress";
import { nativeListeners } from "./nativeListeners";
import {
  openNotification,
  openQueuedNotifications,
  showPushInForeground,
} from "./pushedNotifications";
import { confirmPendingProbes, pendingPushProbes, recordPushProbe } from "./pushProbes";
import { renewPushRegistration, renewPushToken } from "./pushRegistration";

interface PhoneEventsProps {
  onConnection: (isConnected: boolean) => void;
}

export function PhoneEvents({ onConnection }: PhoneEventsProps) {
  const navigate = useNavigate();
  const isInside = isAppPath(useLocation().pathname);
  const go = useEffectEvent((path: string, options?: NavigateOptions) => {
    void navigate(path, options);
  });

  const followConnection = useEffectEvent((isConnected: boolean) => {
    onConnection(isConnected);
    if (isConnected && isInside) openQueuedNotifications(go);
  });

  useEffect(() => {
    const listenerGroup = nativeListeners();
    const listeners = [
      Network.addListener("networkStatusChange", ({ connected }) => followConnection(connected)),
      App.addListener("backButton", ({ canGoBack }) => goBack(canGoBack, go)),
      App.addListener("appUrlOpen", ({ url }) => {
        const address = incomingAddress(url);
        if (address) go(address);
      }),
      PushNotifications.addListener("pushNotificationActionPerformed", ({ notification }) => {
        const { notificationId, pushProbeId } = notification.data ?? {};
        // Tells the server that a test message has arrived. Other messages have no `pushProbeId`.
        void recordPushProbe(pushProbeId);
        if (isUuid(notificationId)) void openNotification(notificationId, go);
      }),
      PushNotifications.addListener("pushNotificationReceived", ({ data }) => {
        void recordPushProbe(data?.pushProbeId);
        void showPushInForeground(data?.notificationId);
      }),
      PushNotifications.addListener("registration", ({ value }) => {
        renewPushToken(value).catch(() => {});
      }),
    ];
    // An older app may lack one of these plugins.
    for (const listener of listeners) listenerGroup.add(listener).catch(() => {});
    return listenerGroup.end;
  }, []);

  useEffect(() => {
    if (!isInside) return;
    void confirmPendingProbes();
    openQueuedNotifications(go);
    renewPushRegistration().catch(() => {});
    return () => pendingPushProbes.clear();
  }, [isInside]);

  return null;
}

import { frameService } from "./frameService";

/**
 * The components that stay mounted beside the screens. A new one needs an entry here and a place in
 * the frame.
 */
export const services = {
  Search: frameService(
    async () => (await import("../dashboards/search/SearchOverlay")).SearchOverlay,
  ),
  NotificationBell: frameService(
    async () =>
      (await import("../communication/notifications/NotificationBellButton"))
        .NotificationBellButton,
  ),
  VoiceCommands: frameService(
    async () => (await import("../assistant/voice/VoiceCommandButton")).VoiceCommandButton,
  ),
  RunningExamRedirect: frameService(
    async () => (await import("../teaching/exams/RunningExamRedirect")).RunningExamRedirect,
  ),
  Assistant: frameService(
    async () => (await import("../assistant/host/AssistantHost")).AssistantHost,
  ),
  Sponsors: frameService(
    async () => (await import("../administration/campaigns/SponsorSpotlight")).SponsorSpotlight,
  ),
  LiveUpdates: frameService(
    async () => (await import("../communication/live/LiveUpdatesChannel")).LiveUpdatesChannel,
  ),
};

import { loadAfterFirstScreen } from "./loadAfterFirstScreen";

/**
 * The parts of the frame that load after the first screen has rendered. Until then, they show their
 * `children`, such as a placeholder.
 */
export const deferredParts = {
  Search: loadAfterFirstScreen(
    async () => (await import("../dashboards/search/SearchOverlay")).SearchOverlay,
  ),
  NotificationBell: loadAfterFirstScreen(
    async () =>
      (await import("../communication/notifications/NotificationBellButton"))
        .NotificationBellButton,
  ),
  VoiceCommands: loadAfterFirstScreen(
    async () => (await import("../assistant/voice/VoiceCommandButton")).VoiceCommandButton,
  ),
  RunningExamRedirect: loadAfterFirstScreen(
    async () => (await import("../teaching/exams/RunningExamRedirect")).RunningExamRedirect,
  ),
  Assistant: loadAfterFirstScreen(
    async () => (await import("../assistant/floatingAssistant/host/AssistantHost")).AssistantHost,
  ),
  Sponsors: loadAfterFirstScreen(
    async () => (await import("../administration/campaigns/SponsorSpotlight")).SponsorSpotlight,
  ),
  LiveUpdates: loadAfterFirstScreen(
    async () => (await import("../communication/live/LiveUpdatesChannel")).LiveUpdatesChannel,
  ),
};

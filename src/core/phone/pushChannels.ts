/*
 * Builds the Android notification channels that `registerForPush` creates before it registers the
 * phone. The `channel` helper derives each id from its category and gives all channels the same
 * lock screen visibility. The texts here are Polish sources, which are translated just before a
 * channel is created.
 */
import type { Channel, Importance } from "@capacitor/push-notifications";
import type { NotificationCategory } from "../school/bootstrap";

/** Android's values for a notification's importance. */
const USUAL = 3;
const HIGH = 4;
/** A locked screen shows the notification without its content. */
const PRIVATE = 0;

/**
 * The category `school` gives the id `vovazezozer_school`. Android identifies a channel by its id,
 * so another prefix would create new channels beside those already on a phone.
 */
const channel = (
  category: NotificationCategory,
  name: string,
  description: string,
  importance: Importance = USUAL,
): Channel => ({
  id: `vovazezozer_${category}`,
  name,
  description,
  importance,
  visibility: PRIVATE,
});

/** The app's notification categories in Android's settings. */
export const pushChannels: readonly Channel[] = [
  channel("school", "Informacje ze szkoły", "Komunikaty i pozostałe informacje ze szkoły"),
  channel("messages", "Wiadomości", "Nowe wiadomości w VovazEzozer"),
  channel(
    "journal",
    "Oceny i frekwencja",
    "Informacje z dziennika: oceny, frekwencja, usprawiedliwienia i uwagi",
  ),
  channel("learning", "Nauka i zadania", "Zadania domowe, materiały, projekty i sprawdziany"),
  channel("calendar", "Plan i wydarzenia", "Zmiany planu lekcji, wydarzenia i wycieczki"),
  channel("safety", "Wymaga uwagi", "Informacje z bezpiecznego panelu zgłoszeń", HIGH),
];

export const english: Record<string, string> = {
  "Łączenie…": "Connecting…",
  "Na bieżąco": "Up to date",
  "Ponawiam połączenie": "Reconnecting",
  "Wiadomości i powiadomienia aktualizują się podczas korzystania z aplikacji.":
    "Messages and notifications update while you use the app.",
  "Połączenie zostanie automatycznie wznowione.": "The connection will resume by itself.",
  "Nowe powiadomienia": "New notifications",
  "Pilne:": "Urgent:",
  "Oraz {p0} {p1}": "And {p0} {p1}",
  "inne nowe powiadomienie": "other new notification",
  "inne nowe powiadomienia": "other new notifications",
  "innych nowych powiadomień": "other new notifications",
  "Zamknij powiadomienie": "Dismiss notification",
};

/**
 * Maps the Polish texts of the campaign screens to English, with the Polish wording itself as the
 * key. A key has to equal the text in the component or in the label tables of `campaign.ts`
 * character for character, including colons, dashes and the "…" in "Wysyłam…", so a rewording
 * there needs the same change here. The type accepts any string as a key, so the compiler does not
 * notice a key that no longer matches. Fixed words shown beside changing values, such as "wersja"
 * before a version number, are entries of their own, without the value.
 */
export const english: Record<string, string> = {
  // Under the start screens
  "Materiały sponsorowane": "Sponsored content",
  Reklama: "Advertisement",
  "Poprzednia reklama": "Previous advertisement",
  "Następna reklama": "Next advertisement",
  "Wstrzymaj rotację": "Pause rotation",
  "Wznów rotację": "Resume rotation",
  "Wyłącz reklamy": "Turn off ads",
  "Pokaż reklamy": "Show ads",
  "Zgłoś reklamę": "Report this ad",
  "Nieodpowiednia treść": "Inappropriate content",
  "Wprowadza w błąd": "Misleading",
  "Inny powód": "Another reason",
  "Wysyłam…": "Sending…",
  "Zgłoszenie trafiło do moderacji.": "Your report has been sent to the moderators.",

  // The list of campaigns
  "Kampanie reklamowe": "Advertising campaigns",
  "Rotacja na stronie startowej panelu webowego zweryfikowanych dorosłych.":
    "They take turns on the start page that verified adults see in a browser.",
  "Zgłoszenia reklam": "Reported ads",
  "Nowa kampania": "New campaign",
  "Brak zapisanych kampanii.": "No campaigns saved.",
  Kampania: "Campaign",
  "Okres emisji": "Runs",
  Włączona: "On",
  Wstrzymana: "Paused",
  Wideo: "Video",
  "Sprawdź treść": "Review content",
  Zatwierdzona: "Approved",
  Odrzucona: "Rejected",

  // The editor
  "Edytuj kampanię": "Edit campaign",
  "Zapisz kampanię": "Save campaign",
  Reklamodawca: "Advertiser",
  "Tytuł reklamy": "Ad title",
  "Treść reklamy": "Ad text",
  "Początek emisji": "Starts",
  "Koniec emisji": "Ends",
  "Czas ekspozycji w sekundach": "Seconds on screen",
  "Grafika kampanii": "Campaign picture",
  "Klip kampanii": "Campaign clip",
  "Podgląd grafiki kampanii": "Preview of the campaign picture",
  "Usuń dotychczasowy klip": "Remove the present clip",
  "Emisja włączona": "Campaign is running",
  "Grafika JPEG, PNG lub WebP do 3 MB. Klip MP4 H.264, 1–30 sekund, do 8 MB. Zmiana tekstu lub pliku wstrzymuje emisję do ponownego przeglądu.":
    "Picture: JPEG, PNG or WebP up to 3 MB. Clip: MP4 H.264, 1–30 seconds, up to 8 MB. A change of text or files pauses the campaign until it has been reviewed again.",
  "Usuń kampanię": "Delete campaign",
  "Potwierdź usunięcie kampanii": "Confirm deleting the campaign",

  // The review
  "Moderacja kampanii": "Campaign review",
  "Grafika kampanii do sprawdzenia": "Campaign picture to review",
  "Klip kampanii do sprawdzenia": "Campaign clip to review",
  "Sprawdź tekst, obraz, cały klip oraz jego dźwięk. Po zatwierdzeniu emisję włącza się osobno w edycji kampanii.":
    "Check the text, the picture, the whole clip and its sound. Once approved, the campaign is switched on separately, where it is edited.",
  "Wybierz decyzję": "Choose a decision",
  Zatwierdź: "Approve",
  "Odrzuć i zatrzymaj emisję": "Reject and stop the campaign",
  "Sprawdzono sygnały i pełną treść klipu": "I have checked the signals and the whole clip",
  "Analiza w kolejce": "Analysis queued",
  "Trwa automatyczna analiza": "Automatic analysis under way",
  "Analiza zakończona": "Analysis finished",
  "Analiza nie powiodła się": "Analysis failed",
  "Ponów analizę": "Analyse again",
  "Próbki obrazu:": "Image samples:",
  "niski sygnał": "low signal",
  "wymaga uwagi": "needs attention",
  "wysoki sygnał": "high signal",
  "Dźwięk:": "Sound:",
  "brak ścieżki dźwiękowej": "no sound",
  cisza: "silence",
  "rozpoznano mowę": "speech recognised",
  "brak wiarygodnego rozpoznania": "nothing reliably recognised",
  "Obraz może zawierać treści dla dorosłych.": "The picture may contain adult content.",
  "Sprawdź ścieżkę dźwiękową w całości.": "Listen to all of the sound.",
  "W nagraniu wykryto sformułowanie przypominające groźbę.":
    "The recording contains words that resemble a threat.",
  "W nagraniu wykryto możliwą prośbę o poufne dane.":
    "The recording may ask for confidential details.",
  "W tekście na obrazie wykryto sformułowanie przypominające groźbę.":
    "The text in the picture contains words that resemble a threat.",
  "W tekście na obrazie wykryto możliwą prośbę o poufne dane.":
    "The text in the picture may ask for confidential details.",
  "Analiza obejmuje próbki obrazu, tekst i mowę po polsku oraz angielsku. Sprawdź cały materiał przed decyzją.":
    "The analysis covers image samples, text and speech in Polish and English. Check all of the material before you decide.",

  // What people have reported
  "Brak zgłoszeń reklam.": "No ads have been reported.",
  wersja: "version",
  Rozpatrz: "Decide",
  "Wstrzymano emisję": "Campaign stopped",
  "Zamknięto zgłoszenie": "Report closed",
  "Zamknij zgłoszenie": "Close the report",
  "Odrzuć reklamę i wstrzymaj emisję": "Reject the ad and stop the campaign",
};

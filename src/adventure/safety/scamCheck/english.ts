/**
 * Maps the Polish texts of the scam check to English, with the Polish sentence itself as the key.
 * A key must equal the displayed text character by character, including punctuation; where the JSX
 * breaks a sentence over several lines, the key has a single space instead. Whoever rewords a
 * Polish text must therefore change its key here too. The compiler does not notice a mismatch,
 * because any string is accepted as a key. The first group covers the card, its verdicts and its
 * advice, and the second describes the single warning signs.
 */
export const english: Record<string, string> = {
  "DazirOdur · analiza lokalna": "DazirOdur · checked on your device",
  "Sprawdź podejrzaną wiadomość": "Check a suspicious message",
  "Wklej treść SMS-a, e-maila lub wiadomości z komunikatora. Sprawdzenie odbywa się w aplikacji, bez wysyłania tekstu i otwierania linków.":
    "Paste a text, an e-mail or a chat message. It is checked inside the app: nothing is sent anywhere and no link is opened.",
  "Treść wiadomości": "The message",
  "Wklej treść bez haseł, kodów i danych prywatnych":
    "Paste it without passwords, codes or private details",
  "Sprawdź sygnały": "Check for warning signs",
  "Wyczyść treść": "Clear the text",
  "Silne sygnały oszustwa": "Strong signs of a scam",
  "Wiadomość wymaga sprawdzenia": "This message needs checking",
  "Brak wykrytych sygnałów": "No warning signs found",
  "Reguły rozpoznają część znanych wzorców. Zanim odpowiesz, potwierdź nadawcę niezależnym kanałem.":
    "The rules know some common tricks, not all. Before you reply, make sure who sent it in some other way.",
  "Pokaż wiadomość zaufanemu dorosłemu. Zostaw linki nieotwarte i zachowaj kody dla siebie.":
    "Show the message to a grown-up you trust. Leave the links alone and keep codes to yourself.",
  "Sprawdź nadawcę przez znany numer telefonu, oficjalną aplikację lub ręcznie wpisany adres. Wstrzymaj płatność do wyjaśnienia.":
    "Check the sender through a phone number you know, the official app or an address you type in yourself. Hold any payment until it is clear.",

  "Prośba o kod płatności, PIN lub kod z wiadomości":
    "Asks for a payment code, a PIN or a code from a message",
  "Żądanie danych logowania lub danych osobowych": "Demands login details or personal details",
  "Mała dopłata, która może skłonić do szybkiej płatności":
    "A small extra charge that may tempt you to pay quickly",
  "Pretekst związany z przesyłką lub adresem": "Uses a parcel or an address as an excuse",
  "Nietypowa instrukcja płatności albo zmiana numeru konta":
    "Unusual payment instructions or a new bank account number",
  "Wygrana lub nagroda wymagająca działania": "A win or a prize that you have to do something for",
  "Groźba blokady lub wygaśnięcia konta": "Threatens to block your account or let it expire",
  "Prośba o instalację programu do zdalnego dostępu":
    "Asks you to install a program for remote access",
  "Obietnica pewnego zysku albo inwestycji bez ryzyka":
    "Promises a sure profit or an investment without risk",
  "Presja czasu": "Puts you under time pressure",
  "Prośba o tajemnicę lub unikanie weryfikacji": "Asks you to keep it secret or not to check",
  "Wiadomość od znajomego lub bliskiego z nowego numeru":
    "A message from a friend or relative with a new number",
  "Link połączony z prośbą o działanie": "A link together with a request to do something",
  "Skrócony link ukrywa adres docelowy": "A shortened link hides where it leads",
  "Adres ma zapis utrudniający rozpoznanie domeny":
    "The address is written so that its domain is hard to recognise",
  "Adres zaczyna się od HTTP": "The address begins with HTTP",
};

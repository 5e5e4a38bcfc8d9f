export const english: Record<string, string> = {
  // The screen
  "ROZMOWA ZACZYNA SIĘ OD KONTAKTU": "EVERY CONVERSATION STARTS WITH A HELLO",
  "Bliżej szkoły.": "Closer to school.",
  "Bliżej siebie.": "Closer together.",
  "Wiadomości, odpowiedzi i ustalenia w jednym miejscu. Z zachowaniem kontaktów przypisanych do Twojej roli.":
    "Messages, replies and agreements in one place. With the contacts that belong to your role.",
  "Twoja szkolna przestrzeń": "Your place at school",
  "Nowa wiadomość": "New message",
  "Wiadomość do grupy": "Group message",
  "Treść rozmowy": "Conversation",
  "Dobra współpraca zaczyna się od rozmowy": "Working well together starts with talking",
  "Wybierz temat z listy albo rozpocznij nowy kontakt ze szkołą.":
    "Choose a topic from the list or get in touch with the school.",
  "Napisz wiadomość": "Write a message",
  "Wiadomość wysłana.": "Message sent.",
  "Wiadomość grupowa wysłana: {p0} {p1}.": "Group message sent to {p0} {p1}.",

  // The list
  Rozmowy: "Conversations",
  "Wiadomości grupowe": "Group messages",
  "Szukaj rozmów": "Search conversations",
  "Osoba lub temat…": "Person or topic…",
  "Odśwież wiadomości": "Refresh messages",
  "Które rozmowy": "Which conversations",
  Wszystkie: "All",
  Nieprzeczytane: "Unread",
  Grupowe: "Group",
  "Spokojnie, tu jest miejsce na rozmowę": "All quiet: there is room for a conversation here",
  "Napisz pierwszą wiadomość lub zmień filtr.": "Write the first message or change the filter.",
  "Brak wiadomości grupowych": "No group messages",
  "Napisz do rodziców lub uczniów klasy jedną wiadomością.":
    "Reach the parents or pupils of a class with one message.",
  "Strony rozmów": "Pages of conversations",
  "Poprzednie rozmowy": "Previous conversations",
  "Następne rozmowy": "Next conversations",
  Ty: "You",
  "Ty:": "You:",
  nieprzeczytanych: "unread",
  "Wiadomość grupowa": "Group message",
  "Niewysłana odpowiedź": "Unsent reply",
  "przeczytało {p0}": "read by {p0}",
  "odpowiedzi: {p0}": "replies: {p0}",

  // A conversation
  Rozmowa: "Conversation",
  "Wróć do rozmów": "Back to conversations",
  "Zablokuj kontakt": "Block contact",
  "Odblokuj kontakt": "Unblock contact",
  "Wcześniejsze wiadomości": "Earlier messages",
  Wysłano: "Sent",
  Przeczytano: "Read",
  "Zgłoś wiadomość": "Report message",
  "Twoja odpowiedź": "Your answer",
  "{p0} / 12 000 · Ctrl+Enter wysyła": "{p0} / 12,000 · Ctrl+Enter sends",
  "Napisz odpowiedź…": "Write a reply…",
  "Wyślij odpowiedź": "Send reply",
  "Wysyłanie…": "Sending…",
  "Wiadomości bezpośrednie są niedostępne. Komunikaty grupowe szkoły nadal są dostarczane.":
    "Direct messages are not available here. The school’s group messages still arrive.",
  "Blokada wstrzyma nowe wiadomości bezpośrednie w obu kierunkach. Historia i komunikaty grupowe szkoły pozostaną dostępne.":
    "Blocking stops new direct messages both ways. What was written before and the school’s group messages stay available.",
  "Potwierdź blokadę": "Block",

  // Reporting a message
  "Zgłoszenie do zespołu szkoły": "Report to the school team",
  "Numer zgłoszenia": "Report number",
  "Zespół szkoły otrzyma opis i identyfikator wiadomości.":
    "The school team will see your description and which message it is about.",
  "Powód zgłoszenia": "Reason for the report",
  "Nękanie lub cyberprzemoc": "Bullying or cyberbullying",
  "Groźba lub przemoc": "Threat or violence",
  "Inne nadużycie": "Other abuse",
  "Inne zagrożenie": "Another danger",
  "Opisz, co się stało": "Describe what happened",
  "Wyślij zgłoszenie": "Send report",

  // Writing
  "Nowa rozmowa": "New conversation",
  "Wybierz osobę, z którą możesz kontaktować się w swojej szkole.":
    "Choose someone you can contact at your school.",
  Odbiorca: "Recipient",
  "Wybierz odbiorcę": "Choose a recipient",
  "Np. konsultacja dotycząca postępów": "E.g. a meeting about progress",
  Wiadomość: "Message",
  "Wyślij wiadomość": "Send message",
  "Uzupełnij lub usuń pola w nawiasach klamrowych: {p0}.":
    "Fill in or remove the fields in braces: {p0}.",
  "Szablon to tylko propozycja — przeczytaj i dopasuj treść przed wysłaniem.":
    "A template is only a suggestion: read it and adapt the text before you send it.",

  // To a group
  "Każda osoba otrzyma osobną wiadomość. Odpowiedzi trafią tylko do Ciebie, każda w osobnej rozmowie.":
    "Everyone gets a message of their own. Replies come only to you, each in its own conversation.",
  "Rodzice uczniów klasy": "Parents of a class",
  "Uczniowie klasy": "Pupils of a class",
  "Rodzice uczniów klasy {p0}": "Parents of class {p0}",
  "Uczniowie klasy {p0}": "Pupils of class {p0}",
  "Pracownicy {p0}": "Staff of class {p0}",
  "Wszyscy pracownicy szkoły": "All school staff",
  "Wybierz klasę": "Choose a class",
  "Wybierz klasę, aby zobaczyć liczbę odbiorców.":
    "Choose a class to see how many people will get it.",
  "Sprawdzam liczbę odbiorców…": "Counting the recipients…",
  "Wiadomość otrzyma {p0} {p1}.": "The message will reach {p0} {p1}.",
  "W tej grupie nie ma jeszcze odbiorców.": "There is nobody in this group yet.",
  "Jedna wiadomość dotrze najwyżej do {p0} osób.": "One message can reach {p0} people at most.",
  "Wyślij do: {p0} {p1}": "Send to {p0} {p1}",
  "Np. zebranie z rodzicami": "E.g. parents’ meeting",
  osoba: "person",
  osoby: "people",
  osób: "people",
  "Wróć do listy": "Back to the list",
  "Wiadomość i odbiorcy": "Message and recipients",
  "Podsumowanie wysyłki": "How far it got",
  odbiorca: "recipient",
  odbiorców: "recipients",
  przeczytało: "read it",
  odpowiedziało: "replied",
  Nieprzeczytana: "Unread",
  "Otwórz rozmowę": "Open conversation",
  "Otwórz rozmowę: {p0}": "Open conversation: {p0}",

  // Ready-made messages
  "Użyj gotowego szablonu": "Use a ready-made message",
  "Ukryj gotowe szablony": "Hide ready-made messages",
  "Nie udało się wczytać szablonów. Spróbuj ponownie.":
    "The templates could not be loaded. Please try again.",
  "Wszystkie kategorie": "All categories",
  "Szukaj szablonu": "Search templates",
  "np. wycieczka, nieobecność": "e.g. trip, absence",
  szablon: "template",
  szablony: "templates",
  szablonów: "templates",
  "Szablony wiadomości": "Message templates",
  "Brak szablonów dla wybranych filtrów.": "No templates match these filters.",
  "Uzupełnij pola — puste pola zostaną w tekście w nawiasach klamrowych, abyś mógł je dopisać później.":
    "Fill in the fields. Empty ones stay in the text in braces, so that you can add them later.",
  "Wstaw do wiadomości": "Insert into the message",
  "Wybierz inny szablon": "Choose another template",
};

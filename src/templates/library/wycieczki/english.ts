/**
 * Translates the Polish interface text of the school trip templates into English. The keys are the
 * titles, descriptions, legal notes, field labels and select options written in the planning,
 * participants and records lists, and the values are what an English reader sees. A key has to
 * match its source character for character, dashes and final full stop included, so a reworded
 * title or label needs the same change here. The Record<string, string> type accepts any key, so
 * the compiler does not notice one that no longer matches. Template bodies and keywords have no
 * entries, because the documents themselves stay in Polish.
 */
export const english: Record<string, string> = {
  // Planning
  "Karta wycieczki": "Trip card",
  "Ułożona według wzoru z rozporządzenia. Zatwierdza ją dyrektor, a dołącza się do niej listę uczniów.":
    "Laid out like the official form. The head teacher approves it, and the list of pupils is attached.",
  "Dyrektor wyraża zgodę na wycieczkę, zatwierdzając jej kartę, której wzór określa załącznik do rozporządzenia.":
    "The head teacher agrees to the trip by approving its card. The official form is in the annex to the regulation.",
  "Lista uczniów biorących udział w wycieczce": "List of pupils going on the trip",
  "Załącznik do karty wycieczki: uczniowie i telefony ich rodziców. Podpisuje ją dyrektor.":
    "Attached to the trip card: the pupils and their parents’ phone numbers. The head teacher signs it.",
  "Regulamin uczestnika wycieczki": "Rules for pupils on a trip",
  "Zasady zachowania i bezpieczeństwa, które kierownik omawia z uczniami, rodzicami i opiekunami.":
    "Rules of behaviour and safety that the trip leader goes through with pupils, parents and supervisors.",
  "Program i harmonogram wycieczki": "Trip programme",
  "Plan godzina po godzinie, z miejscami zbiórek i postojów. Do przekazania rodzicom.":
    "The plan hour by hour, with meeting points and stops, for the parents.",
  "Informacja dla rodziców o planowanej wycieczce": "Letter to parents about a planned trip",
  "List z celem, trasą i kosztem wycieczki, terminem złożenia zgód i zaproszeniem na spotkanie organizacyjne.":
    "Gives the purpose, route and cost, the deadline for consent and the date of the information meeting.",

  // Participants
  "Oświadczenie opiekuna wycieczki": "Trip supervisor’s declaration",
  "Opiekun przyjmuje pod opiekę grupę uczniów i zobowiązuje się dbać o zasady bezpieczeństwa.":
    "The supervisor takes charge of a group of pupils and undertakes to see that the safety rules are kept.",
  "Karta informacyjna uczestnika wycieczki": "Pupil information form for a trip",
  "Rodzic podaje kontakt oraz to, co kierownik i opiekunowie muszą wiedzieć o zdrowiu, lekach i diecie dziecka.":
    "A parent gives contact details and what the staff must know about the child’s health, medicines and diet.",
  "Zgoda na udział dziecka w wycieczce zagranicznej": "Consent to a trip abroad",
  "Wycieczka zagraniczna: zgoda na wycieczkę z oświadczeniem o ważnym dokumencie podróży oraz informacją o ubezpieczeniu i kontakcie z rodzicem.":
    "Consent to a trip abroad that confirms a valid travel document, gives details of the insurance and says how to reach the parent.",
  "Na czas wycieczki za granicą szkoła ubezpiecza uczestników od następstw nieszczęśliwych wypadków i kosztów leczenia, chyba że taki obowiązek wynika już z innych przepisów.":
    "For a trip abroad the school insures everyone against accidents and medical costs, unless other law already requires it.",

  // Records
  "Potwierdzenie zapoznania uczniów z zasadami bezpieczeństwa": "Safety briefing sign-off sheet",
  "Uczniowie podpisują je po instruktażu przed wycieczką.":
    "Pupils sign it after the safety briefing before the trip.",
  "Rozliczenie finansowe wycieczki": "Trip accounts",
  "Wpływy i wydatki po zakończeniu wycieczki, dla dyrektora i rodziców, w formie przyjętej w szkole.":
    "Income and spending after the trip, for the head teacher and parents, in the form that the school uses.",
  "Podsumowanie i ocena wycieczki": "Trip report",
  "Krótko o programie, udziale uczniów, zdarzeniach i wnioskach. Dla dyrektora i rodziców.":
    "The programme, attendance, incidents and lessons learnt, in brief, for the head teacher and parents.",
  "Lista kontrolna przygotowania wycieczki": "Trip checklist",
  "Do sprawdzenia przed wyjazdem: karta, zgody, lista uczniów, ubezpieczenie, apteczka i transport.":
    "To check before leaving: card, consents, list of pupils, insurance, first-aid kit and transport.",

  // The trip
  "Cel wycieczki": "Purpose of the trip",
  "Wycieczka (cel i termin)": "Trip (destination and dates)",
  "Miejscowość docelowa lub trasa": "Destination or route",
  "Termin — od": "From",
  "Termin — do": "To",
  "Nazwa kraju (wycieczka za granicą)": "Country (trip abroad)",
  "Telefon kierownika wycieczki": "Trip leader’s phone number",
  "Liczba opiekunów": "Number of supervisors",
  "Środek transportu": "Means of transport",
  "Data i godzina wyjazdu": "Date and time of departure",
  "Godzina przyjazdu": "Time of arrival",
  "Długość trasy (km)": "Length of the route (km)",
  "Szczegółowy program wycieczki": "Detailed programme",
  "Adres miejsca noclegowego i żywieniowego oraz przystanki":
    "Address of accommodation and meals, and stops",
  "Opiekunowie wycieczki (imiona i nazwiska)": "Supervisors (full names)",
  "Harmonogram (godzina — punkt programu)": "Timetable (time, activity)",
  "Co zabrać": "What to bring",
  "Koszt i sposób wpłaty": "Cost and how to pay",
  "Termin złożenia zgody": "Consent due by",
  "Spotkanie organizacyjne (termin, miejsce)": "Information meeting (date, place)",

  // The participants
  "Imię i nazwisko opiekuna": "Supervisor’s full name",
  "Liczba powierzonych uczniów": "Number of pupils in the group",
  "Choroby, alergie, choroba lokomocyjna": "Illnesses, allergies, travel sickness",
  "Przyjmowane leki i sposób podawania": "Medicines and how to give them",
  Dieta: "Diet",
  "Inne ważne informacje": "Other important information",
  "Kraj docelowy i trasa": "Country and route",
  Wyjazd: "Departure",
  Powrót: "Return",
  "Dokument podróży dziecka": "Child’s travel document",
  paszport: "passport",
  "dowód osobisty": "identity card",
  "Informacje o zdrowiu i lekach": "Health and medicines",

  // The records
  "Omówione zasady": "Rules discussed",
  "Liczba uczestników": "Number of participants",
  "Wpływy razem (zł)": "Total income (PLN)",
  "Wydatki razem (zł)": "Total spending (PLN)",
  "Saldo i sposób rozliczenia nadwyżki lub niedoboru":
    "Balance, and how a surplus or shortfall is settled",
  "Realizacja programu": "How the programme went",
  "Zdarzenia wymagające odnotowania": "Incidents to note",
  "Wnioski na przyszłość": "Lessons for the future",
};

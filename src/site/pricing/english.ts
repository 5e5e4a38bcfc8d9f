/**
 * Maps the Polish texts of the price list and its page to English. A key must equal the Polish
 * text exactly, including dashes, the ellipsis and "≈", so rewording a component means changing
 * its key here. `{p0}` marks a value inserted at run time: "Do 3 dzieci" fits "Do {p0} dzieci" and
 * reads "Up to 3 children". Keep the marker in the translation, or the number or price is lost.
 * Text that JSX spreads over several lines is a single line with single spaces in its key, because
 * JSX joins the lines that way.
 */
export const english: Record<string, string> = {
  // Savings and periods
  "za rok": "a year",
  "za miesiąc": "a month",
  "≈ {p0} miesięcznie, płatne z góry za cały rok":
    "≈ {p0} a month, paid for the whole year in advance",
  "Oszczędzasz {p0} rocznie": "You save {p0} a year",
  "lub {p0} za cały rok": "or {p0} for a whole year",

  // The price list
  "Odbiorca pakietu": "Who the plan is for",
  "Okres pakietu": "Billing period",
  "Rozliczenie roczne: oszczędzasz do {p0}% w porównaniu z dwunastoma płatnościami miesięcznymi.":
    "Billed yearly: you save up to {p0}% compared with twelve monthly payments.",
  "Wybierz rozliczenie roczne i zaoszczędź do {p0}%.":
    "Choose yearly billing and save up to {p0}%.",
  "Pokazujemy ceny przy rozliczeniu rocznym.": "Showing prices for yearly billing.",
  "Pokazujemy ceny przy rozliczeniu miesięcznym.": "Showing prices for monthly billing.",
  "Wczytuję aktualne pakiety…": "Loading the current plans…",
  "Gotowego pakietu jeszcze tu nie ma": "There is no ready-made plan here yet",
  "Napisz, czego potrzebujesz, a odpowiemy z propozycją.":
    "Tell us what you need, and we’ll reply with a proposal.",
  "Napisz do nas": "Write to us",
  "PAKIET VOVAZEZOZER": "VOVAZEZOZER PLAN",
  "Do 1 dziecka": "For 1 child",
  "Do {p0} dzieci": "Up to {p0} children",
  "Do 1 ucznia": "For 1 pupil",
  "Do {p0} uczniów": "Up to {p0} pupils",
  "Zapytaj o ten pakiet": "Ask about this plan",
  "Ceny brutto w PLN za wskazany okres. Szczegóły VAT przedstawiamy przed zamówieniem zgodnie z konfiguracją sprzedawcy. Oferta określa limity, zasady AI i odnowienia. Zamówienie i płatność online są dostępne w panelu konta po uruchomieniu operatora płatności; funkcje AI działają po skonfigurowaniu dostawcy. Zapytanie nie uruchamia subskrypcji.":
    "Prices are in PLN for the period shown and include VAT. You will see the VAT details, as set by the seller, before you order. The offer sets out the limits, the rules for AI and how renewals work. You can order and pay online in your account once a payment provider has been connected; AI features work once their provider has been set up. Asking a question does not start a subscription.",

  // The page
  "PRZESTRZEŃ DO ROZWOJU": "ROOM TO GROW",
  "Dobry plan": "A good plan",
  "dla Twoich potrzeb.": "for what you need.",
  "Cała szkoła, własna pracownia lub wspólna nauka w domu.":
    "A whole school, a teacher’s own space, or learning together at home.",
  "Dostęp szkolny i domowe dodatki — czytelne zasady.":
    "School access and extras for home: clear rules.",
  "Umowa ze szkołą": "A contract with the school",
  "Zakres kont uczniów i rodziców ustala oferta szkoły. Za samo czytanie wiadomości ze szkoły rodzic nie płaci osobno.":
    "The school’s offer sets what pupils’ and parents’ accounts include. Parents never pay extra just to read a message from school.",
  "Opcjonalny pakiet rodzinny": "A family plan, if you want one",
  "Rozszerzenia do nauki w domu mogą być osobnym abonamentem. Rodzina wybiera go świadomie, także gdy szkoła dziecka nie korzysta z VovazEzozer.":
    "Extras for learning at home can be a separate subscription. It is the family’s choice, even if the child’s school does not use VovazEzozer.",
  "Wiele placówek": "Several schools",
  "Wspólne wdrożenie, wsparcie, zestawienia i limity AI wyceniamy indywidualnie.":
    "We give an individual quote for a joint rollout, support, reports and AI limits.",
  "Czy pakiet indywidualny daje dostęp do szkoły?":
    "Does an individual plan give access to a school?",
  "Nie. Własna przestrzeń nauczyciela lub rodziny jest oddzielona od szkół. Informacje ze szkoły zobaczysz, gdy szkoła da Ci konto i powiąże je z klasą lub dzieckiem.":
    "No. A teacher’s or a family’s own space is kept apart from schools. You’ll see a school’s information once the school gives you an account and links it to a class or a child.",
  "Czy w trakcie współpracy można zmienić moduły?": "Can we change modules later on?",
  "Zakres zmian i sposób ich rozliczenia ustalamy w umowie.":
    "The contract sets out what can change and how it is billed.",
};

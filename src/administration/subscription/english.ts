export const english: Record<string, string> = {
  "Opłacone do": "Paid until",
  "Twój pakiet": "Your subscription",
  "Więcej możliwości, w Twoim tempie": "More possibilities, at your own pace",
  "Pakiet szkoły i dodatki indywidualne w jednym miejscu.":
    "The school’s plan and personal add-ons in one place.",
  "Pakiet szkoły": "The school’s plan",
  "Obecny pakiet": "Current plan",
  "Dodatek indywidualny": "Personal add-on",

  // Buyer
  "Dane odbiorcy": "Billing details",
  "Zapisane dane są używane tylko w Twoich zamówieniach.":
    "These details are used for your own orders only.",
  "Pokaż dane odbiorcy": "Show billing details",
  "Zwiń dane odbiorcy": "Hide billing details",
  "Imię i nazwisko / nazwa firmy": "Full name or company name",
  "NIP (opcjonalnie)": "Tax number (optional)",
  "Zapisz dane odbiorcy": "Save billing details",
  "Dane odbiorcy zapisane.": "Billing details saved.",

  // Payment
  "Płatności online czekają na konfigurację właściciela.":
    "Online payments will be available once the owner sets them up.",
  "Dostępny jest tryb testowy operatora. Nie dokonuj rzeczywistej płatności.":
    "The payment provider is in test mode. Do not make a real payment.",
  "Sposób płatności": "Payment method",
  "Stripe · abonament odnawialny": "Stripe · auto-renewing subscription",
  "Przelewy24 · pojedynczy okres": "Przelewy24 · one-off payment",
  Akceptuję: "I accept the",
  regulamin: "terms",
  "i zapoznałem/am się z": "and have read the",
  prywatnością: "privacy policy",
  oraz: "and the",
  "prawem odstąpienia": "rules on withdrawal",
  "Żądam rozpoczęcia świadczenia usługi przed upływem 14 dni. Rozumiem zasady rozliczenia w razie odstąpienia.":
    "I ask for the service to start before the 14 days for withdrawal are over. I understand what I will have to pay if I withdraw.",
  "Nieprawidłowy adres płatności.": "Invalid payment address.",

  // Plans
  "Okres rozliczenia": "Billing period",
  Miesięcznie: "Monthly",
  Rocznie: "Yearly",
  "DLA PLACÓWKI": "FOR YOUR SCHOOL",
  "DLA TWOJEJ PRACY": "FOR YOUR WORK",
  "DLA TWOJEJ RODZINY": "FOR YOUR FAMILY",
  "Wycena indywidualna": "Individual quote",
  "/miesiąc": "a month",
  "/rok": "a year",
  "Zamawiam i płacę": "Order and pay",
  "Aby zamówić, zaznacz obie zgody.": "To order, tick both consents.",
  "Zarządzaj płatnościami i rezygnacją": "Manage payments and cancellation",

  // Orders
  "Twoje zamówienia": "Your orders",
  "Plan / numer": "Plan and number",
  "Operator płatności": "Payment provider",
  "Rozliczony okres · {p0}": "Paid period · {p0}",
  "Ten sposób płatności nie jest teraz dostępny.": "This payment method isn’t available right now.",
  "Oczekuje na potwierdzenie płatności": "Awaiting payment confirmation",
  "Jednorazowy okres": "One-off payment",
  "Umowa abonamentu — płatności w osobnych pozycjach":
    "Subscription contract — payments are listed separately",
  "Warunki i potwierdzenie": "Terms and confirmation",
  "Nie masz jeszcze zamówień online.": "You have no online orders yet.",
  "Przekierowanie po płatności nie potwierdza zapłaty. Status zmienia się po weryfikacji u operatora. W razie niepewności podaj numer zamówienia w":
    "Returning here after you pay doesn’t confirm the payment. The status changes once the provider has verified it. If in doubt, quote the order number in the",
  "formularzu rozliczeń": "billing form",
};

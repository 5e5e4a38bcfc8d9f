export const english: Record<string, string> = {
  "Treść mogła jednak dotrzeć. Sprawdź to, zanim wyślesz ją ponownie.":
    "It may have arrived all the same. Check before you send it again.",
  "Treść mogła jednak dotrzeć. Ponowne wysłanie bez zmian nie utworzy duplikatu. Sprawdź, zanim wyślesz zmienioną.":
    "It may have arrived all the same. Sending it again unchanged won’t create a duplicate. Check before you send a changed version.",
  Anuluj: "Cancel",
  "Kod szkoły lub konta": "School or account code",
  "Zapisuję…": "Saving…",
  "Ponów tę samą operację": "Try again",
  "Sprawdź zaznaczone pola formularza.": "Please check the marked fields.",
  "Sprawdź pole: {p0}.": "Please check: {p0}.",
  "Wybierz plik": "Choose a file",
  "Wybierz inny plik.": "Choose another file.",
  "Uzupełnij to pole.": "Fill in this field.",
  "Zaznacz to pole.": "Tick this box.",
  "Sprawdź adres e-mail.": "Check the e-mail address.",
  "Sprawdź adres strony.": "Check the web address.",
  "Liczba znaków: co najmniej {p0}.": "Write at least {p0} characters.",
  "Liczba znaków: {p0}. Limit to {p1}.": "You have used {p0} characters. The limit is {p1}.",
  "Najmniejsza możliwa wartość to {p0}.": "The lowest possible value is {p0}.",
  "Największa możliwa wartość to {p0}.": "The highest possible value is {p0}.",
  "Wpisz liczbę całkowitą.": "Enter a whole number.",
  "Sprawdź to pole.": "Check this field.",
  "Sprawdzamy potwierdzenie zapisu": "Checking whether it was saved",
  "Nie zmieniaj treści. Ponowienie użyje tego samego identyfikatora i nie doda drugiego wpisu.":
    "Don’t change anything. Trying again sends the same entry and won’t add a second one.",
  "Sprawdź listę bez ponawiania": "Check the list without trying again",
  "Zapis mógł dotrzeć do szkoły. Ponów tę samą operację albo sprawdź listę przed dodaniem kolejnego wpisu.":
    "Your entry may have reached the school. Try again, or check the list before you add another one.",
  "Szkoła nie potwierdziła jeszcze tego wpisu. Treść czeka w formularzu.":
    "The school hasn’t confirmed this entry yet. What you wrote is waiting in the form.",
  "Zaczęty wpis czeka na dokończenie.": "An entry you started is waiting to be finished.",
  "Dokończ wysyłanie": "Finish sending",
  "Ktoś zmienił te dane w międzyczasie. Sprawdź je i zapisz ponownie.":
    "Someone has changed these details in the meantime. Check them and save again.",
  "W międzyczasie ktoś zmienił te same informacje":
    "Someone has changed the same details in the meantime",
  "Wybierz, co zapisać. Możesz przełączać, aby porównać.":
    "Choose what to save. You can switch to compare.",
  "Treść do zapisania": "Text to save",
  "Twoja treść": "Your text",
  "Treść ze szkoły": "The school’s text",
  "Zamknij formularz i otwórz go ponownie. Twoja treść poczeka, a obok zobaczysz nową treść ze szkoły.":
    "Close the form and open it again. Your text will wait, with the school’s new text beside it.",
  "Otwórz tę stronę ponownie. Twoja treść poczeka, a obok zobaczysz nową treść ze szkoły.":
    "Open this page again. Your text will wait, with the school’s new text beside it.",
  "Hasła, klucze i pliki trzeba będzie podać jeszcze raz.":
    "You will have to enter passwords, keys and files again.",
  "Nie wiadomo, czy to dotarło. Treść czeka tam, gdzie ją wpisano.":
    "It may not have arrived. What you wrote is still where you typed it.",
};

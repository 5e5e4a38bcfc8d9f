/** Shown while it is unknown whether the material was created. */
export function LostAnswerNote() {
  return (
    <p className="note">
      Nie otrzymaliśmy końcowego potwierdzenia. Sprawdź wynik poprzedniej próby przed przygotowaniem
      nowego materiału; ponowne sprawdzenie nie zleca drugiej generacji.
    </p>
  );
}

/** Shown if the server's response was lost, so that the material may already exist. */
export function LostResponseNote() {
  return (
    <p className="note">
      Nie otrzymaliśmy końcowego potwierdzenia. Sprawdź wynik poprzedniej próby przed przygotowaniem
      nowego materiału; ponowne sprawdzenie nie zleca drugiej generacji.
    </p>
  );
}

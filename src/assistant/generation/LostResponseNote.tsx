/** Shown if the server's response was lost: it may have created the material or not. */
export function LostResponseNote() {
  return (
    <p className="note">
      Nie otrzymaliśmy końcowego potwierdzenia. Sprawdź wynik poprzedniej próby przed przygotowaniem
      nowego materiału; ponowne sprawdzenie nie zleca drugiej generacji.
    </p>
  );
}

/** The text of every recording, since this server can't recognise speech. */
export const sampleSpeech = "Przykładowe pytanie z nagrania: jak zacząć zadanie z ułamkami?";

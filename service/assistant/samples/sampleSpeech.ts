/** What every recording says here, where nothing listens. */
export const sampleSpeech = "Przykładowe pytanie z nagrania: jak zacząć zadanie z ułamkami?";

/**
 * Maps the Polish interface text of the reviews to English. The Polish sentence itself is the key,
 * so a change to the wording in a component, even to its punctuation, needs the same change here;
 * `reviewPolicyText` is one such sentence. The type accepts any string as a key, so the compiler
 * doesn't report a key that no longer matches. Markers such as `{p0}` and `{p1}` stand for values
 * inside the sentence and must be kept in the translation: "Ocena {p0}: {p1}" becomes "Rated {p0}:
 * {p1}".
 */
export const english: Record<string, string> = {
  "OPINIE UŻYTKOWNIKÓW": "USER REVIEWS",
  "Co mówią rodzice i nauczyciele": "What parents and teachers say",
  "Opinie dodają wyłącznie zalogowani dorośli użytkownicy VovazEzozer: rodzice, nauczyciele i kadra szkół. Każda opinia przechodzi filtr treści i moderację przed publikacją.":
    "Only signed-in adults who use VovazEzozer can write reviews: parents, teachers and school staff. Each review goes through a content filter and a moderator before it is published.",
  "Wszystkie opinie": "All reviews",
  "Dodaj opinię": "Write a review",
  "Szkoła przykładowa: widoczne są wyłącznie opinie z kont szkoły przykładowej.":
    "Example school: you see only reviews from the example school’s accounts.",
  "Pierwsze opinie są w drodze": "The first reviews are on their way",
  "Korzystasz z VovazEzozer? Zaloguj się i podziel się swoim doświadczeniem.":
    "Do you use VovazEzozer? Sign in and share your experience.",
  "Korzystasz z VovazEzozer? Zaloguj się i dodaj pierwszą opinię.":
    "Do you use VovazEzozer? Sign in and write the first review.",
  "Liczba opinii:": "Reviews:",
  "Rozkład ocen": "Breakdown of ratings",
  "Ocena {p0}: {p1}": "Rated {p0}: {p1}",
  "Pokaż opinie z oceną {p0}": "Show reviews rated {p0}",
  "Pokaż oceny": "Show ratings",
  "Wszystkie oceny": "All ratings",
  "5 z 5": "5 out of 5",
  "4 z 5": "4 out of 5",
  "3 z 5": "3 out of 5",
  "2 z 5": "2 out of 5",
  "1 z 5": "1 out of 5",
  "Nie publikujemy opinii z wulgaryzmami, danymi kontaktowymi ani reklamami. Opinie nie są usuwane z powodu negatywnej oceny.":
    "We don’t publish reviews with swearing, contact details or advertising. We don’t remove reviews because of a low rating.",
  "Brak opinii z tą oceną": "No reviews with this rating",
  "Jeszcze nie ma opublikowanych opinii": "No reviews have been published yet",
  "Strony opinii": "Pages of reviews",
};

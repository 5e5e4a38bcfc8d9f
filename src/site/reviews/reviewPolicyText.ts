/** Who can write reviews, and what happens before they are public. */
export const reviewPolicyText =
  "Opinie dodają wyłącznie zalogowani dorośli użytkownicy VovazEzozer: rodzice, nauczyciele i kadra szkół. Każda opinia przechodzi filtr treści i moderację przed publikacją.";

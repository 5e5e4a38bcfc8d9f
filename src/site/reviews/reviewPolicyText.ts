/** Who may write, and what happens before anybody reads it. */
export const reviewPolicyText =
  "Opinie dodają wyłącznie zalogowani dorośli użytkownicy VovazEzozer: rodzice, nauczyciele i kadra szkół. Każda opinia przechodzi filtr treści i moderację przed publikacją.";

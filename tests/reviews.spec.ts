/*
 * Follows a review between its author, the operator who moderates it and the public page. Parent
 * and operator work in separate browser contexts against one server, so what one does reaches the
 * other through the stored data. Some tests also write to the store directly, to create a
 * conflicting change or enough reviews for a second page. Others disrupt the network and check
 * that what was typed or loaded survives.
 */
import { reviewsIn } from "../service/administration/reviews/storedReviews";
import { demoSchoolId, staffIdOf } from "../service/demo/ids";
import { disruptRequests, expect, press, signInWithPassword, test } from "./school";

// The tests count reviews and pages, so a review left behind by another test would change their
// results.
test.use({ ownSchool: true });

test("a parent's review is written, rejected by the filter, corrected, published and withdrawn", async ({
  openAs,
  school,
}) => {
  const page = await openAs("parent", "/app/opinia");
  // Collects the bodies of all PUT requests from here on, to show later what the form sent and
  // when.
  const sent: unknown[] = [];
  page.on("request", (request) => {
    if (request.method() === "PUT") sent.push(request.postDataJSON());
  });
  const state = page.locator("section", { hasText: "Stan opinii" });
  await page.getByLabel("Tytuł").fill("Kretyńskie kolory");
  await page.getByLabel("Treść opinii").fill("Poza tym wszystko działa.");
  await press(page, "Wyślij opinię");
  await expect(page.getByText("Wybierz ocenę od 1 do 5 gwiazdek.")).toBeVisible();
  // The missing rating is caught in the form, so nothing has reached the server yet.
  expect(sent).toEqual([]);

  await page.getByRole("radio", { name: "Ocena 4 z 5" }).check();
  await expect(page.getByText("Bardzo dobrze")).toBeVisible();
  await press(page, "Wyślij opinię");
  // The filter's rejection is a state of a stored review, not a failed request. That is why the
  // button below is now the one for saving changes.
  await expect(state).toContainText("Wulgaryzmy lub obraźliwe słowa");
  await expect(page.getByText("Dziękujemy za opinię.")).toBeHidden();
  await page.getByLabel("Tytuł").fill("Ładniejsze kolory");
  await press(page, "Zapisz zmiany");
  await expect(state).toContainText("Oczekuje na moderację");
  await expect(page.getByText("Dziękujemy za opinię.")).toBeVisible();
  // The array must have exactly these two entries, though each may have more fields. The first
  // request creates the review, so it has no version; the second names version 1, the one it
  // corrects.
  expect(sent).toMatchObject([{ displayName: "", rating: 4 }, { version: 1 }]);
  expect(sent[0]).not.toHaveProperty("version");

  const operator = await openAs("corvanta_admin", "/app/reviews");
  const card = operator.getByRole("listitem").filter({ hasText: "Ładniejsze kolory" });
  await card.getByRole("button", { name: "Opublikuj" }).click();
  await expect(operator.getByText("Opinia została opublikowana.")).toBeVisible();
  await expect(card).toBeHidden();

  // The author has lowered the rating on another device.
  const reviews = reviewsIn(school.store);
  const stored = reviews.list(demoSchoolId).find(({ data }) => data.title === "Ładniejsze kolory");
  // Writes past the open page, which still holds the older version, so its next save must
  // conflict.
  if (stored) reviews.update(demoSchoolId, stored, { ...stored.data, rating: 2 });
  await page.getByRole("radio", { name: "Ocena 5 z 5" }).check();

  // The typed text stays, although the review has changed on the server meanwhile.
  await page.getByLabel("Treść opinii").fill("Nowa treść, już po publikacji.");
  await press(page, "Zapisz zmiany");
  // The save is refused, yet the page already shows the server's state, published, next to the
  // typed text.
  await expect(page.getByRole("alert")).toContainText("Ktoś zmienił ten wpis");
  await expect(state).toContainText("Opublikowana");
  await expect(page.getByLabel("Treść opinii")).toHaveValue("Nowa treść, już po publikacji.");
  // The 2 is the rating stored above; the page itself has 5 selected.
  await expect(page.getByRole("listitem").filter({ hasText: "Twoja ocena" })).toContainText("2");
  // Choosing the author's own text settles the conflict, so the same save now succeeds and the
  // changed review needs moderation again.
  await press(page, "Twoja treść");
  await press(page, "Zapisz zmiany");
  await expect(state).toContainText("Oczekuje na moderację");

  await press(page, "Wycofaj opinię");
  await press(page, "Tak, wycofaj opinię");
  await expect(page.getByText("Opinia została wycofana")).toBeVisible();
  await expect(state).toBeHidden();
  await expect(page.getByLabel("Treść opinii")).toHaveValue("");
  await expect(page.getByText("Wybierz liczbę gwiazdek")).toBeVisible();
});

test("a parent signs in from the public page to write a review, and it appears there once approved", async ({
  page,
  openAs,
}) => {
  // No review has this rating at first, so the single one counted later must be the one written
  // here.
  await page.goto("/opinie?ocena=2");
  await expect(page.getByText("Brak opinii z tą oceną")).toBeVisible();
  await page.getByRole("link", { name: "Dodaj opinię" }).click();
  await signInWithPassword(page, "parent");
  await expect(page).toHaveURL("/app/opinia");
  await page.getByRole("radio", { name: "Ocena 2 z 5" }).check();
  await page.getByLabel("Tytuł").fill("Za mało o świetlicy");
  await page.getByLabel("Treść opinii").fill("Nie wiem, o której odebrano córkę.");
  await press(page, "Wyślij opinię");
  await expect(page.getByText("Opinia trafiła do moderacji")).toBeVisible();

  const operator = await openAs("corvanta_admin", "/app/reviews");
  const card = operator.getByRole("listitem").filter({ hasText: "Za mało o świetlicy" });
  await card.getByRole("button", { name: "Odpowiedz" }).click();
  await card.getByLabel("Odpowiedź zespołu VovazEzozer").fill("Pracujemy nad tym.");
  await card.getByRole("button", { name: "Zapisz odpowiedź" }).click();
  await card.getByRole("button", { name: "Opublikuj" }).click();
  await expect(operator.getByText("Opinia została opublikowana.")).toBeVisible();

  // The approval happened in another browser context, so the page is loaded afresh.
  await page.reload();
  await page.getByRole("link", { name: "Zobacz opinie na stronie" }).click();
  const review = page.getByRole("article").filter({ hasText: "Za mało o świetlicy" });
  await page.getByRole("button", { name: "Ocena 2: 1" }).click();
  await expect(page.getByRole("article")).toHaveCount(1);
  await expect(review).toContainText("Pracujemy nad tym.");

  // Without a connection, the loaded reviews stay visible.
  const reconnect = await disruptRequests(page, "/public/reviews", "unreachable");
  // The failed request asks for 5 stars, while the review that must stay visible has 2: the old
  // list remains until a new one arrives.
  await page.getByLabel("Pokaż oceny").selectOption("5 z 5");
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(review).toBeVisible();
  await reconnect();

  await page.goto("/");
  await expect(review).toBeVisible();
});

test("leaving an operator's unsaved reply asks for confirmation", async ({ openAs }) => {
  const page = await openAs("corvanta_admin", "/app/reviews");
  const card = page.getByRole("listitem").filter({ hasText: "Na boisku gubi zasięg" });
  const reviewWithLink = page.getByRole("listitem").filter({ hasText: "Quizy na początek lekcji" });
  await expect(reviewWithLink.getByText("Link do strony internetowej")).toBeVisible();
  const text = card.getByLabel("Odpowiedź zespołu VovazEzozer");
  await card.getByRole("button", { name: "Odpowiedz" }).click();
  await text.fill("Pracujemy nad tym.");
  // Publishing would drop the unsaved reply, so a dialog opens first. Escape declines it, here and
  // after the tab change, and the text must outlast both.
  await card.getByRole("button", { name: "Opublikuj" }).click();
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.keyboard.press("Escape");
  await page.getByRole("tab", { name: "Ukryte" }).click();
  await page.keyboard.press("Escape");
  await expect(text).toHaveValue("Pracujemy nad tym.");
  await card.getByRole("button", { name: "Zapisz odpowiedź" }).click();
  await expect(page.getByText("Odpowiedź została zapisana.")).toBeVisible();
  await expect(text).toBeHidden();
  await expect(card).toContainText("Pracujemy nad tym.");
  await card.getByRole("button", { name: "Edytuj odpowiedź" }).click();
  await expect(text).toHaveValue("Pracujemy nad tym.");

  await text.fill("Już działa.");
  // The server stores this reply, but the page sees a failure. Saving again therefore sends a
  // reply that is already there.
  const reconnect = await disruptRequests(page, /\/reply$/, "lost response");
  await card.getByRole("button", { name: "Zapisz odpowiedź" }).click();
  await expect(card.getByRole("alert")).toBeVisible();
  // The disruption has to end before the second attempt, or that response would be lost as well.
  await reconnect();
  await card.getByRole("button", { name: "Zapisz odpowiedź" }).click();
  await expect(text, "the reply is no conflict with itself").toBeHidden();
  await expect(card).toContainText("Już działa.");
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("deleting the only review on the last page shows the page before it", async ({
  openAs,
  school,
}) => {
  const reviews = reviewsIn(school.store);
  // Serves as a template, so that the added reviews have complete data.
  const [existingReview] = reviews.list(demoSchoolId, staffIdOf("filip.sprezynka"));
  if (!existingReview) throw new Error("The demo school has no review by Filip Sprężynka.");
  // Three reviews already await moderation, and a page has room for 25.
  for (let number = 4; number <= 26; number++) {
    reviews.add(demoSchoolId, staffIdOf("it_admin"), {
      ...existingReview.data,
      title: `Opinia ${number}`,
    });
  }
  const page = await openAs("corvanta_admin", "/app/reviews");
  await expect(page.getByText("Strona 1 z 2")).toBeVisible();
  await press(page, "Następna strona");
  await expect(page.getByText("Strona 2 z 2")).toBeVisible();
  await press(page, "Usuń opinię");
  await press(page, "Usuń na stałe");
  // The 25 remaining reviews fit on one page, so the page count disappears too.
  await expect(page.getByRole("button", { name: "Usuń opinię" })).toHaveCount(25);
  await expect(page.getByText("Strona 1 z 2")).toBeHidden();
  // Focus is on the list item, not on a button inside it.
  await expect(page.locator("li:focus"), "Enter does not decide on the next review").toBeVisible();
});

test("users who are not operators send no request for reviews", async ({ openAs }) => {
  const page = await openAs("director", "/app");
  const requests: string[] = [];
  // Listens only after the first page has opened, so the list covers the visit to the reviews
  // address.
  page.on("request", (request) => requests.push(request.url()));
  await page.goto("/app/reviews");
  // Waiting for the notice gives the page time to send requests; an immediate check would pass on
  // an empty list.
  await expect(page.getByText("Dostęp mają wyłącznie operatorzy")).toBeVisible();
  // The closing slash matters: the page's own address ends in `/reviews` and must not count.
  expect(requests.filter((url) => url.includes("/reviews/"))).toEqual([]);
});

import { readFileSync } from "node:fs";
import { disruptRequests, expect, press, test } from "./school";

test("a school authority sees its schools' figures and downloads them", async ({ openAs }) => {
  const page = await openAs("district_admin", "/app");
  const demo = page.getByRole("row", { name: /DEMO/ });
  await expect(demo).toContainText("78");
  await expect(page.getByRole("row", { name: /ZALESIE/ })).toContainText("Oczekuje na szkołę");

  const [download] = await Promise.all([
    page.waitForEvent("download"),
    press(page, "Eksportuj widoczne dane zbiorcze"),
  ]);
  expect(download.suggestedFilename()).toBe("VovazEzozer-siec-szkol.csv");
  const lines = readFileSync(await download.path(), "utf8").split("\r\n");
  expect(lines[0]).toBe("\uFEFFSzkoła;Status;Uczniowie;Nauczyciele;Klasy;Frekwencja");
  expect(lines).toHaveLength(6);

  const teacher = await openAs("teacher", "/app/organizations");
  await expect(teacher.getByRole("alert")).toContainText("dla uprawnionej dyrekcji");
  await expect(teacher.getByLabel("Organizacja")).toBeHidden();
});

test.describe("a school's decision to share its data", () => {
  test.use({ ownSchool: true });

  test("is saved once even if the response is lost", async ({ openAs }) => {
    const page = await openAs("director", "/app/organizations");
    const network = page.getByRole("row", { name: /Sieć Szkół Odkrywców/ });
    await network.getByRole("button").click();
    const dialog = page.getByRole("dialog");
    await expect(dialog.getByLabel("Decyzja")).toHaveValue("ACTIVE");
    await dialog.getByLabel("Podstawa i uzasadnienie").fill("Uchwała rady pedagogicznej nr 4.");
    await dialog.getByLabel("Mam uprawnienie").check();

    const sent: string[] = [];
    page.on("request", (request) => {
      if (request.method() === "POST") sent.push(request.postDataJSON().requestId);
    });
    const reconnect = await disruptRequests(page, /school-decision/, "lost response");
    await press(page, "Zapisz decyzję");
    await expect(dialog.getByRole("alert")).toBeVisible();
    await reconnect();
    await press(page, "Zapisz decyzję");
    await expect(network).toContainText("Udostępnianie aktywne");
    expect(sent).toHaveLength(2);
    expect(sent[1]).toBe(sent[0]);

    await network.getByRole("button").click();
    await expect(dialog.getByLabel("Decyzja")).toHaveValue("REVOKED");
  });
});

test("the organization selected last is shown, even if the response for an earlier one arrives later", async ({
  openAs,
}) => {
  const page = await openAs("super_admin", "/app/organizations");
  const organization = page.getByLabel("Organizacja", { exact: true });
  const [municipalityId = ""] = await organization
    .locator("option", { hasText: "Gmina" })
    .evaluateAll((options) => options.map((option) => option.getAttribute("value") ?? ""));
  const releaseResponse = await disruptRequests(
    page,
    `/organizations/${municipalityId}`,
    "delayed response",
  );
  await organization.selectOption(municipalityId);
  await organization.selectOption("Sieć Szkół Odkrywców · TEST");
  const heading = page.getByRole("heading", { level: 2, name: "Sieć Szkół Odkrywców" });
  await expect(heading).toBeVisible();
  await releaseResponse();
  await expect(heading).toBeVisible();
  await expect(page.getByRole("row", { name: /DEMO/ })).toContainText("Oczekuje na szkołę");
});

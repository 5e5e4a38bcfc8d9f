import { afterAll, expect, it } from "vitest";
import { demoFamilies } from "../demo/families";
import { openSchool } from "../testing/openSchool";
import { writeElement, xmlValue } from "./writeXml";

const school = openSchool();
afterAll(school.close);

it("escapes users' text in XML", () => {
  const data = { title: 'a < b & "c"\n\u0000\uD800', list: [1, null], "o'k=\"": true, empty: [] };
  expect(writeElement(xmlValue("data", data)).split("\n")).toEqual([
    "<data>",
    " <title>a &lt; b &amp; &quot;c&quot;&#10;\uFFFD\uFFFD</title>",
    " <list>",
    "  <item>1</item>",
    "  <item/>",
    " </list>",
    ' <item key="o\'k=&quot;">true</item>',
    " <empty/>",
    "</data>",
    "",
  ]);
});

it("exports the gradebook and accounts for school leaders, without confidential data", async () => {
  const director = await school.as("director");
  const [family] = demoFamilies;
  const response = await director.get("/export/journal.xml");
  expect(response.headers.get("Content-Type")).toContain("xml");
  const { text } = response;
  expect(text).toMatch(/<school format="VovazEzozer XML v1" .*code="DEMO"/);
  expect(text).toContain(
    `<guardian parentId="${family?.parent.id}" childId="${family?.children[0]?.id}"/>`,
  );
  expect(text).toContain(`<entry kind="grades"`);
  expect(text).not.toMatch(/kind="(safety|specialist)"|passwordHash|pinHash|mfaSecret/);
  expect((await (await school.as("teacher")).get("/export/journal.xml")).status).toBe(403);
});

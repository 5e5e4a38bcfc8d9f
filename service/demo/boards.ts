import { splitIntoSlides } from "../../src/teaching/boards/splitIntoSlides";
import type { Store } from "../store/openStore";
import { isKind } from "../store/records";
import { sha256 } from "../store/sha256";
import { boardsIn } from "../teaching/boards";
import { createDemoContext, timestampOf } from "./demoContext";
import { demoSchoolId, staffIdOf } from "./ids";
import { demoId } from "./seeded";

const openBoardTitle = "Kąty w trójkącie: karta pracy";

/** The link to the open board. The key of the demo board is not a secret. */
export const demoBoardLink = `/tablica/${demoId(`board:${openBoardTitle}`)}?key=demo`;

/** Adds the boards that the demo teacher has used recently. One of them is still open. */
export function addBoards(store: Store, now: string): void {
  const { earlierSchoolDay } = createDemoContext(now);
  const boards = [
    ["Dodawanie ułamków: szybki quiz", 0, `${earlierSchoolDay(3)} 09:05`],
    ["Ułamki w kuchni", 4, `${earlierSchoolDay(1)} 10:10`],
    [openBoardTitle, 0, now],
  ] as const;
  for (const [title, slide, at] of boards) {
    const material = store.records.find(demoSchoolId, demoId(`materials:${title}`));
    if (!material || !isKind(material, "materials")) continue;
    boardsIn(store).addDemo(demoSchoolId, {
      id: demoId(`board:${title}`),
      ownerId: staffIdOf("teacher"),
      createdAt: timestampOf(at),
      data: {
        materialId: material.id,
        title,
        slides: splitIntoSlides(material.data.content),
        slide,
        status: title === openBoardTitle ? "ACTIVE" : "CLOSED",
        keyHash: sha256("demo"),
      },
    });
  }
}

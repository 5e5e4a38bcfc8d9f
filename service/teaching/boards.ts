import { randomBytes, randomUUID } from "node:crypto";
import { z } from "zod";
import { uuidString } from "../../src/core/school/fieldRules";
import { teachingStaffRoles } from "../../src/core/school/roles";
import {
  type BoardLink,
  type BoardState,
  type BoardView,
  type EarlierBoard,
  mayBeShown,
} from "../../src/teaching/boards/boards";
import { splitIntoSlides } from "../../src/teaching/boards/splitIntoSlides";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { readRecord } from "../journal/records/findRecords";
import { ownDocument } from "../rights";
import type { StoredDocument } from "../store/documents";
import type { Store } from "../store/openStore";
import { isKind } from "../store/records";
import { sha256 } from "../store/sha256";

interface StoredBoard extends BoardState {
  materialId: string;
  title: string;
  /** Copied when the board is started, so that later edits don't change what the class sees. */
  slides: string[];
  keyHash: string;
}

type BoardDocument = StoredDocument<StoredBoard>;

export const boardsIn = (store: Store) => store.collection<StoredBoard>("boards");

const LIFETIME = 8 * 3_600_000;

const startInput = z.object({ materialId: uuidString });
const changeInput = z.object({
  slide: z.number().int().min(0),
  status: z.enum(["ACTIVE", "CLOSED"]),
});

/**
 * The classroom board: its teacher changes the slides, and everyone with the link sees the current
 * one.
 */
export const boards: ApiModule = (api) => {
  api.get("/boards", (call): { items: EarlierBoard[] } => {
    call.allow(teachingStaffRoles);
    return { items: boardsIn(call.store).list(call.school.id, call.user.id).map(showBoard) };
  });

  api.post("/boards", { history: false, activity: "boards" }, (call): BoardLink => {
    call.allow(teachingStaffRoles);
    const material = readRecord(call, call.read(startInput).materialId);
    if (!isKind(material, "materials") || !mayBeShown(material)) {
      throw Refusal.field("materialId", "Na tablicy można pokazać tylko zatwierdzony materiał.");
    }
    const key = randomBytes(24).toString("base64url");
    const id = randomUUID();
    const { title, content } = material.data;
    const board: StoredBoard = {
      materialId: material.id,
      title,
      slides: splitIntoSlides(content),
      slide: 0,
      status: "ACTIVE",
      keyHash: sha256(key),
    };
    boardsIn(call.store).add(call.school.id, call.user.id, board, id);
    return { id, url: `/tablica/${id}?key=${key}` };
  });

  api.patch("/boards/:id", { history: false, activity: "boards" }, (call) => {
    const board = findOwn(call);
    const change = call.read(changeInput);
    if (change.slide >= board.data.slides.length) {
      throw Refusal.field("slide", "Ta tablica nie ma tylu slajdów.");
    }
    // A delayed request to change the slide must not reopen a board that was closed meanwhile.
    if (change.status === "ACTIVE" && !isOpen(board)) {
      throw new Refusal(409, "Ta tablica jest już zamknięta. Uruchom ją ponownie.", "BOARD_CLOSED");
    }
    boardsIn(call.store).update(call.school.id, board, { ...board.data, ...change });
  });

  api.get("/board-view/:id", { access: "open" }, (call): BoardView => {
    const board = boardsIn(call.store).findAnywhere(call.params.id);
    if (!board || board.data.keyHash !== sha256(call.query("key"))) {
      throw Refusal.forbidden("Ten link nie otwiera żadnej tablicy. Poproś o nowy.");
    }
    if (!isOpen(board)) throw Refusal.forbidden("Ta tablica jest już zamknięta.");
    const { title, slides, slide } = board.data;
    const content = slides[slide] ?? "";
    return { title, content, slide, total: slides.length };
  });
};

function findOwn(call: Call<"id">): BoardDocument {
  call.allow(teachingStaffRoles);
  return ownDocument(call, boardsIn(call.store), call.params.id);
}

const isOpen = ({ createdAt, data }: BoardDocument) =>
  data.status === "ACTIVE" && Date.now() < Date.parse(createdAt) + LIFETIME;

function showBoard(board: BoardDocument): EarlierBoard {
  const { materialId, slide } = board.data;
  const status = isOpen(board) ? "ACTIVE" : "CLOSED";
  return { id: board.id, material_id: materialId, slide, status };
}

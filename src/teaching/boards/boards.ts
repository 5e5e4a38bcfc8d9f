import type { Material } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";

type BoardStatus = "ACTIVE" | "CLOSED";

/** What a change sends, and all of a board that can change. */
export interface BoardPlace {
  /** From 0. */
  slide: number;
  status: BoardStatus;
}

export interface EarlierBoard extends BoardPlace {
  id: string;
  material_id: string;
}

/** What the class sees: one slide and nothing else of the material. */
export interface BoardView {
  title: string;
  content: string;
  /** From 0. */
  slide: number;
  total: number;
}

/** The board that the remote leads, with what the class sees on it. */
export interface ClassroomBoard extends BoardView {
  id: string;
  /** Where the class sees it, with the key that opens it. */
  url: string;
}

/** What starting a board answers. */
export type BoardLink = Pick<ClassroomBoard, "id" | "url">;

export type MaterialRecord = SchoolRecord<Material>;

/** Only what the school has approved is shown to a class. */
export const mayBeShown = ({ status }: { status: string }) =>
  status === "APPROVED" || status === "PUBLISHED";

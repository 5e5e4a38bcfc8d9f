type BoardStatus = "ACTIVE" | "CLOSED";

/** The part of a board that can change, and the body of the request that changes it. */
export interface BoardState {
  /** Counted from 0. */
  slide: number;
  status: BoardStatus;
}

export interface EarlierBoard extends BoardState {
  id: string;
  material_id: string;
}

/** What the class sees: the material's title and one slide. */
export interface BoardView {
  title: string;
  content: string;
  /** Counted from 0. */
  slide: number;
  total: number;
}

/** The board that the teacher controls, with what the class sees on it. */
export interface ClassroomBoard extends BoardView {
  id: string;
  /** The address for the class, including the key that opens it. */
  url: string;
}

/** The response when a board is started. */
export type BoardLink = Pick<ClassroomBoard, "id" | "url">;

/** A class may only see materials that have been approved. */
export const mayBeShown = ({ status }: { status: string }) =>
  status === "APPROVED" || status === "PUBLISHED";

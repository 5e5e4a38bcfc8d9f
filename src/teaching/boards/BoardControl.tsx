import { useRef, useState } from "react";
import { useSearchParams } from "react-router";
import { ApiError, wasRefused } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiOrigin, apiSend } from "../../core/api/client";
import { hasSameValues } from "../../core/forms/hasSameValues";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { LoadingState } from "../../core/kit/LoadingState";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import type { MaterialRecord } from "../MaterialRecord";
import { BoardRemote } from "./BoardRemote";
import { BoardStart } from "./BoardStart";
import type { BoardLink, BoardState, ClassroomBoard, EarlierBoard } from "./boards";
import { EarlierBoards } from "./EarlierBoards";
import { readBoard } from "./readBoard";
import "./BoardControl.css";

/**
 * The remote control of the classroom board: starts a board for a material and moves it from slide
 * to slide.
 */
export function BoardControl() {
  const { toast } = useSchool();
  const wanted = useSearchParams()[0].get("material") ?? "";
  const materials = useLoad<{ items: MaterialRecord[] }>("/records/materials");
  const earlier = useLoad<{ items: EarlierBoard[] }>("/boards");
  const [board, setBoard] = useState<ClassroomBoard>();
  // Only one write runs at a time: a slow move that arrived after the close would open the board
  // again.
  const action = useAction();
  const [isStarting, setStarting] = useState(false);
  /**
   * The board that was just started on the server. If its view fails to load, the next press uses
   * this board instead of starting another.
   */
  const startedLink = useRef<{ materialId: string; link: BoardLink }>(undefined);

  async function start({ id: materialId }: MaterialRecord) {
    setStarting(true);
    const started = await action.run(async () => {
      if (startedLink.current?.materialId !== materialId) {
        const link = await apiSend<BoardLink>("/boards", { materialId });
        startedLink.current = { materialId, link };
      }
      return loadView(startedLink.current.link);
    });
    setStarting(false);
    if (!started) return;
    startedLink.current = undefined;
    setBoard(started.result);
    toast("Tablica uruchomiona.");
  }

  async function move({ id, url }: ClassroomBoard, slide: number) {
    const moved = await action.run(async () => {
      await changeBoard(id, { slide, status: "ACTIVE" });
      return loadView({ id, url });
    });
    if (moved) setBoard(moved.result);
  }

  async function close({ id, slide }: ClassroomBoard) {
    const closed = await action.run(() => changeBoard(id, { slide, status: "CLOSED" }));
    if (!closed) return;
    setBoard(undefined);
    toast("Tablica zamknięta.");
  }

  async function closeEarlier({ id, slide }: EarlierBoard) {
    const closed = await action.run(() => changeBoard(id, { slide, status: "CLOSED" }));
    if (!closed) return;
    earlier.change(({ items }) => ({
      items: items.map((item) => (item.id === id ? { ...item, status: "CLOSED" } : item)),
    }));
  }

  return (
    <>
      <PageHead
        title="Tryb tablicy"
        text="Otwórz widok na ekranie klasy. Zmieniaj slajdy z telefonu lub komputera."
      />
      <ErrorScrolledIntoView error={action.error} />
      <LoadedPart from={materials}>
        {({ items }) => (
          <BoardStart materials={items} wanted={wanted} busy={action.busy} onStart={start} />
        )}
      </LoadedPart>
      {board && (
        <BoardRemote
          key={board.id}
          board={board}
          busy={action.busy}
          onMove={(slide) => move(board, slide)}
          onClose={() => close(board)}
          onError={action.showError}
        />
      )}
      {isStarting && <LoadingState />}
      {/* The earlier boards appear last, or the parts above would push them away. */}
      {!materials.loading && !isStarting && (
        <LoadedPart from={earlier}>
          {({ items }) => (
            <EarlierBoards
              boards={items}
              titleOf={(id) => materials.data?.items.find((item) => item.id === id)?.data.title}
              busy={action.busy}
              onClose={closeEarlier}
            />
          )}
        </LoadedPart>
      )}
    </>
  );
}

/** The material may have been edited since it was loaded here, so load what the class sees. */
async function loadView({ id, url }: BoardLink): Promise<ClassroomBoard> {
  const address = new URL(url, apiOrigin || location.origin);
  const key = address.searchParams.get("key") ?? "";
  return { id, url: address.href, ...(await readBoard(id, key, AbortSignal.timeout(TIMEOUT))) };
}

/** The class is watching, so the teacher must soon learn that a press has failed. */
const TIMEOUT = 8000;

/** The board may have moved although the response was lost: ask the server where it is. */
async function changeBoard(id: string, state: BoardState): Promise<void> {
  try {
    await apiJson(apiPath`/boards/${id}`, {
      method: "PATCH",
      body: JSON.stringify(state),
      signal: AbortSignal.timeout(TIMEOUT),
    });
  } catch (failure) {
    const isRefused = failure instanceof ApiError && wasRefused(failure.status ?? 0);
    if (isRefused || !(await isInState(id, state))) throw failure;
  }
}

async function isInState(id: string, state: BoardState): Promise<boolean> {
  const signal = AbortSignal.timeout(TIMEOUT);
  const boards = await apiJson<{ items: EarlierBoard[] }>("/boards", { signal }).catch(() => null);
  const board = boards?.items.find((item) => item.id === id);
  return board !== undefined && hasSameValues(state, board);
}

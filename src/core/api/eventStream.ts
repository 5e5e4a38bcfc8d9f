export interface ServerSentEvent {
  event: string;
  data: string;
  /** The last id that the stream has set. */
  id?: string;
}

interface Options {
  /** Also reports events without data, which browsers ignore. */
  evenWithoutData?: boolean;
}

/** Parses server-sent events from a stream that arrives in pieces of any size. */
export function createEventStreamParser(
  onEvent: (event: ServerSentEvent) => void,
  onComment?: (text: string) => void,
  { evenWithoutData = false }: Options = {},
) {
  let buffered = "";
  let name = "";
  let data: string[] = [];
  let id: string | undefined;

  function dispatch(): void {
    const event = {
      event: name || "message",
      data: data.join("\n"),
      ...(id !== undefined && { id }),
    };
    const hasEvent = data.length > 0 || (evenWithoutData && name !== "");
    name = "";
    data = [];
    if (hasEvent) onEvent(event);
  }

  function read(line: string): void {
    const colon = line.indexOf(":");
    if (line === "") dispatch();
    else if (colon === 0) onComment?.(line.slice(1).trimStart());
    else if (colon < 0) set(line, "");
    else set(line.slice(0, colon), line.slice(colon + 1).replace(/^ /, ""));
  }

  function set(field: string, value: string): void {
    if (field === "event") name = value;
    else if (field === "data") data.push(value);
    else if (field === "id" && !value.includes("\0")) id = value;
  }

  /** Reads all complete lines. */
  function readLines(lineEnd: RegExp): void {
    for (let end = lineEnd.exec(buffered); end; end = lineEnd.exec(buffered)) {
      const line = buffered.slice(0, end.index);
      buffered = buffered.slice(end.index + end[0].length);
      read(line);
    }
  }

  return {
    push(text: string): void {
      buffered += text;
      // A "\r" at the end may be half of "\r\n", so don't read it yet.
      readLines(/\r\n|\r(?!$)|\n/);
    },
    /** The last event is reported even without a blank line after it. */
    end(): void {
      readLines(/\r\n|\r|\n/);
      if (buffered) read(buffered);
      buffered = "";
      dispatch();
    },
  };
}

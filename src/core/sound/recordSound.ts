/** Why nothing could be recorded: by the device, by its user, or by the recorder. */
export type RecordingFailure = "unsupported" | "refused" | "broken";

export class RecordingError extends Error {
  constructor(readonly reason: RecordingFailure) {
    super(reason);
  }
}

interface RecordingOptions {
  /** Media types in the order of preference; without a supported one the device chooses. */
  types: readonly string[];
  /** It stops by itself once it is larger. */
  maxBytes: number;
  /** The microphone is open. */
  onStart: () => void;
}

const LONGEST = 60_000;
/** How often the recorder hands over what it has, so that its size is known. */
const PIECE = 1000;

export type SoundRecording = ReturnType<typeof recordSound>;

/**
 * Records from the microphone for a minute at the most. Every way out releases the microphone, a
 * permission that is given when nobody waits for it any more included.
 */
export function recordSound({ types, maxBytes, onStart }: RecordingOptions) {
  let recorder: MediaRecorder | undefined;
  let isDiscarded = false;
  let giveUp = () => {};
  const givenUp = new Promise<undefined>((resolve) => {
    giveUp = () => resolve(undefined);
  });

  const stop = () => {
    if (!recorder) {
      isDiscarded = true;
      giveUp();
    } else if (recorder.state === "recording") recorder.stop();
  };

  async function record(): Promise<Blob | undefined> {
    const stream = await openMicrophone();
    let clock: ReturnType<typeof setTimeout> | undefined;
    try {
      if (isDiscarded) return undefined;
      const mimeType = types.find((type) => MediaRecorder.isTypeSupported(type));
      const own = new MediaRecorder(stream, { mimeType });
      recorder = own;
      const pieces: Blob[] = [];
      let size = 0;
      own.addEventListener("dataavailable", ({ data }) => {
        if (!data.size) return;
        pieces.push(data);
        size += data.size;
        if (size > maxBytes) stop();
      });
      const stopped = new Promise((resolve, reject) => {
        own.addEventListener("stop", resolve);
        own.addEventListener("error", reject);
      });
      own.start(PIECE);
      clock = setTimeout(stop, LONGEST);
      onStart();
      await stopped;
      return isDiscarded ? undefined : new Blob(pieces, { type: own.mimeType || mimeType });
    } catch {
      throw new RecordingError("broken");
    } finally {
      clearTimeout(clock);
      for (const track of stream.getTracks()) track.stop();
    }
  }

  return {
    /** What was said until it stopped; nothing where it was discarded. */
    sound: Promise.race([record(), givenUp]),
    /** Pressed while the device still asks for its permission, it wants no recording after all. */
    stop,
    /** Nobody will hear it: its user has left. */
    discard() {
      isDiscarded = true;
      stop();
    },
  };
}

async function openMicrophone(): Promise<MediaStream> {
  if (!navigator.mediaDevices?.getUserMedia || typeof MediaRecorder === "undefined") {
    throw new RecordingError("unsupported");
  }
  try {
    return await navigator.mediaDevices.getUserMedia({ audio: true });
  } catch {
    throw new RecordingError("refused");
  }
}

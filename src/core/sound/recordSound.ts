/** Why nothing was recorded: not supported, not allowed, or the recorder failed. */
type RecordingFailure = "unsupported" | "refused" | "broken";

export class RecordingError extends Error {
  constructor(readonly reason: RecordingFailure) {
    super(reason);
  }
}

interface RecordingOptions {
  /** Media types in order of preference. If none is supported, the device chooses. */
  types: readonly string[];
  /** The recording stops by itself at this size. */
  maxBytes: number;
  /** Called when the microphone is on. */
  onStart: () => void;
}

const MAX_DURATION = 60_000;
/** How often the recorder delivers data, in milliseconds, so that its size is known. */
const CHUNK_INTERVAL = 1000;

export type SoundRecording = ReturnType<typeof recordSound>;

/**
 * Records from the microphone for at most a minute. The microphone is always released, even if
 * permission is granted after the user has cancelled.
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
    let timer: ReturnType<typeof setTimeout> | undefined;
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
      own.start(CHUNK_INTERVAL);
      timer = setTimeout(stop, MAX_DURATION);
      onStart();
      await stopped;
      return isDiscarded ? undefined : new Blob(pieces, { type: own.mimeType || mimeType });
    } catch {
      throw new RecordingError("broken");
    } finally {
      clearTimeout(timer);
      for (const track of stream.getTracks()) track.stop();
    }
  }

  return {
    /** Resolves with the recording; undefined if it was discarded. */
    sound: Promise.race([record(), givenUp]),
    /** If called while the device still asks for permission, nothing is recorded. */
    stop,
    /** Stops and throws the recording away. */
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

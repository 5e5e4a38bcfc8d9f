import type { AssistantClient, AssistantConfig } from "../protocol/assistantClient";
import { assistantErrorCode } from "../protocol/errors";

const MAX_AGE = 60_000;

/** The assistant's settings from the server, and whether it is switched off. */
export class AssistantSettings {
  config: AssistantConfig | undefined;
  isDisabled = false;
  readonly #client: Pick<AssistantClient, "config">;
  readonly #onChange: () => void;
  #refreshing: Promise<void> | undefined;
  #checkedAt = 0;

  constructor(client: Pick<AssistantClient, "config">, onChange: () => void) {
    this.#client = client;
    this.#onChange = onChange;
  }

  ensureLoaded(): Promise<void> {
    return this.config ? Promise.resolve() : this.refresh();
  }

  /** Also refreshes if the device's clock was set back. */
  async refreshWhenOld(): Promise<void> {
    const age = Date.now() - this.#checkedAt;
    if (age < 0 || age >= MAX_AGE) await this.refresh();
  }

  refresh(): Promise<void> {
    this.#refreshing ??= this.#load().finally(() => {
      this.#refreshing = undefined;
    });
    return this.#refreshing;
  }

  disable(): void {
    this.isDisabled = true;
    this.#checkedAt = Date.now();
    this.#onChange();
  }

  /** Switches ratings or reports off at once if the server rejected one as disabled. */
  updateFromError(failure: unknown): void {
    const code = assistantErrorCode(failure);
    if (!this.config || !/^(FEEDBACK|REPORTS)_DISABLED$/.test(code)) return;
    const enabled = code === "REPORTS_DISABLED" && this.config.feedback?.enabled === true;
    this.config = { ...this.config, feedback: { enabled, allowReports: false } };
    this.#onChange();
  }

  async #load(): Promise<void> {
    try {
      this.config = await this.#client.config();
      this.isDisabled = false;
      this.#checkedAt = Date.now();
      this.#onChange();
    } catch (failure) {
      // If the request fails, keep the current settings.
      this.#checkedAt = Date.now();
      if (assistantErrorCode(failure) === "ASSISTANT_DISABLED") this.disable();
    }
  }
}

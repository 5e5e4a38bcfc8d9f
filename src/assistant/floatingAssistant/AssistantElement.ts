import { isSamePlace } from "../../core/kit/isSamePlace";
import { isTextField, isWriting } from "../../core/kit/isWriting";
import { type AssistantClient, createAssistantClient } from "../protocol/assistantClient";
import { AssistantConversation } from "./AssistantConversation";
import style from "./element.css?inline";
import { registerAction, setContext, sharedStore } from "./pageActions";
import { coversPage, keepTabInside, returnToField } from "./panelKeys";
import { ReadAloud } from "./speech/ReadAloud";
import { panelTexts as texts, voiceTexts } from "./texts";
import { buildPanel, type PanelParts } from "./tree/buildPanel";
import { ConversationLog } from "./tree/ConversationLog";
import { createElement, nameButton } from "./tree/createElement";
import { createIcon } from "./tree/createIcon";
import { VoiceInput } from "./VoiceInput";

const colorPattern = /^(#[0-9a-f]{3,8}|(rgb|hsl)a?\([\d\s.,%/-]{1,60}\)|[a-z]{3,20})$/i;
const MAX_INPUT_HEIGHT = 140;

interface Parts extends PanelParts {
  content: ConversationLog;
}

/**
 * The conversation and the microphone, from the time when the element is added to the page until it
 * is removed or its endpoint changes.
 */
interface Session {
  conversation: AssistantConversation;
  voiceInput: VoiceInput;
}

// The script must also load where `HTMLElement` does not exist.
const ElementBase = globalThis.HTMLElement ?? class {};

/** The floating assistant: a round button and the panel for the conversation. */
export class AssistantElement extends ElementBase {
  static readonly observedAttributes = ["endpoint", "app-name", "accent", "position"];

  #parts: Parts | undefined;
  #session: Session | undefined;
  #client: AssistantClient | undefined;
  #pageListeners = new AbortController();
  #shownBusy: AssistantConversation["busy"];
  readonly #voice = new ReadAloud(() => ({
    client: this.api,
    config: this.#session?.conversation.settings.config,
  }));

  get endpoint(): string {
    return this.getAttribute("endpoint") || "/api/ai-assistant";
  }

  get api(): AssistantClient {
    this.#client ??= createAssistantClient({
      endpoint: this.endpoint,
      // The server's messages appear among the element's own texts, which are Polish.
      headers: { "Accept-Language": "pl" },
    });
    return this.#client;
  }

  get appName(): string {
    const config = this.#session?.conversation.settings.config;
    return this.getAttribute("app-name") || config?.appName || texts.app;
  }

  get storageKey(): string {
    return `corvanta-assistant:${this.endpoint}`;
  }

  get isOpen(): boolean {
    return this.#parts?.panel.hidden === false;
  }

  connectedCallback(): void {
    this.#parts ??= this.#build();
    this.#addPageListeners();
    this.#startSession();
  }

  disconnectedCallback(): void {
    this.#pageListeners.abort();
    this.#endSession();
  }

  attributeChangedCallback(name: string, before: string | null, value: string | null): void {
    if (before === value) return;
    if (name === "endpoint") {
      this.#client = undefined;
      if (this.#session) this.#startSession();
    } else this.#render();
  }

  async open(): Promise<void> {
    requestAnimationFrame(() => this.#parts?.input.focus());
    await this.#showPanel();
  }

  /** Does not move the focus. */
  async #showPanel(): Promise<void> {
    const parts = this.#parts;
    const conversation = this.#session?.conversation;
    if (!parts || !conversation || conversation.settings.isDisabled) return;
    parts.panel.hidden = false;
    parts.fab.ariaExpanded = "true";
    this.classList.add("open");
    // While the panel is closed, its content has no height to measure.
    this.#fitInput();
    parts.content.scrollToEnd();
    await conversation.settings.ensureLoaded();
    conversation.greet();
    await conversation.settings.refreshWhenOld();
  }

  /** Draws the user's attention to a question from the assistant. */
  #alertUser(): void {
    if (!this.#parts || this.isOpen) return;
    this.#parts.announcement.textContent = texts.busy.action;
    // On a phone the panel would cover the field in which the user is typing.
    if (!(coversPage() && isWriting())) void this.#showPanel();
  }

  close(): void {
    const parts = this.#parts;
    if (!parts || !this.isOpen) return;
    const hadFocus = Boolean(this.shadowRoot?.activeElement);
    parts.panel.hidden = true;
    parts.fab.ariaExpanded = "false";
    this.classList.remove("open");
    this.#voice.stop();
    this.#session?.voiceInput.stop();
    if (hadFocus) parts.fab.focus();
  }

  /** Resolves when the question and all its follow-up turns are done. */
  async ask(text: string): Promise<void> {
    void this.open();
    await this.#session?.conversation.send(text);
  }

  readonly setContext = setContext.bind(undefined, sharedStore());
  readonly registerAction = registerAction.bind(undefined, sharedStore());
  readonly unregisterAction = (name: string): void => void sharedStore().actions.delete(name);

  #startSession(): void {
    this.#endSession();
    const conversation = new AssistantConversation({
      client: this.api,
      storageKey: this.storageKey,
      store: sharedStore(),
      voice: {
        beginQuestion: () => this.#voice.beginQuestion(),
        // Don't read aloud while the panel is closed: there would be no visible button to stop it.
        startFeed: () => (this.isOpen ? this.#voice.startFeed() : undefined),
        stop: () => this.#voice.stop(),
      },
      onChange: () => this.#render(),
    });
    this.#session = { conversation, voiceInput: this.#createVoiceInput(conversation) };
    const { lostQuestion } = conversation;
    if (lostQuestion && !this.#parts?.input.value) this.#setInput(lostQuestion);
    this.#render();
    void conversation.settings.refresh();
  }

  #createVoiceInput(conversation: AssistantConversation): VoiceInput {
    return new VoiceInput({
      client: this.api,
      conversation,
      onText: (text) => this.#submitTranscript(text),
      onChange: (status) => {
        this.#render();
        this.#showStatus(status);
      },
    });
  }

  #startOver(): void {
    const session = this.#session;
    if (!session) return;
    // Discard speech that belongs to the old conversation.
    session.voiceInput.discard();
    session.voiceInput = this.#createVoiceInput(session.conversation);
    this.#showStatus("");
    session.conversation.startOver();
  }

  #endSession(): void {
    this.#session?.voiceInput.discard();
    this.#session?.conversation.end();
    this.#session = undefined;
    this.#showStatus("");
  }

  #addPageListeners(): void {
    this.#pageListeners = new AbortController();
    const { signal } = this.#pageListeners;
    const updateForVisibility = () => {
      if (document.hidden) this.#voice.stop();
      else void this.#session?.conversation.settings.refreshWhenOld();
    };
    window.addEventListener("focus", updateForVisibility, { signal });
    window.addEventListener("pagehide", () => this.#voice.stop(), { signal });
    // On some tablets, the keyboard makes the window so low that the panel would cover the field.
    const uncoverField = () => {
      if (coversPage() && isTextField(document.activeElement)) this.close();
    };
    window.addEventListener("resize", uncoverField, { signal });
    document.addEventListener("visibilitychange", updateForVisibility, { signal });
  }

  #build(): Parts {
    const panel = buildPanel();
    const { fab, announcement, close, reset, speaker, mic, form, input, log } = panel;
    const root = this.attachShadow({ mode: "open" });
    root.append(createElement("style", {}, style), panel.panel, announcement, fab);

    // The second click of a double click would undo the first one, and take focus from the field.
    let lastClick: MouseEvent | undefined;
    const ignoreSecond = (event: Event) => {
      if (!(event instanceof MouseEvent)) return;
      const isSecond = event.detail > 1 && lastClick && isSamePlace(event, lastClick);
      if (event.type === "click") lastClick = event;
      if (!isSecond || !(event.target instanceof Element && event.target.closest("button"))) return;
      event.preventDefault();
      event.stopPropagation();
    };
    root.addEventListener("mousedown", ignoreSecond, { capture: true });
    root.addEventListener("click", ignoreSecond, { capture: true });
    fab.addEventListener("click", () => (this.isOpen ? this.close() : this.open()));
    close.addEventListener("click", () => this.close());
    reset.addEventListener("click", () => {
      this.#startOver();
      input.focus();
    });
    speaker.addEventListener("click", () => {
      this.#voice.toggle();
      speaker.ariaPressed = `${this.#voice.isOn}`;
      this.#showStatus(this.#voice.isOn ? texts.speakerOn : texts.speakerOff);
    });
    mic.addEventListener("click", () => {
      this.#voice.stop();
      void this.#session?.voiceInput.toggle();
    });
    form.addEventListener("submit", (event) => {
      event.preventDefault();
      this.#submit();
    });
    input.addEventListener("input", () => this.#fitInput());
    input.addEventListener("keydown", (event) => {
      if (event.key !== "Enter" || event.shiftKey || event.isComposing) return;
      event.preventDefault();
      // Enter never stops a response.
      if (!this.#session?.conversation.busy) this.#submit();
    });
    panel.panel.addEventListener("keydown", (event) => {
      returnToField(event, input);
      if (coversPage()) keepTabInside(event, panel.panel);
      if (event.key !== "Escape") return;
      event.stopPropagation();
      this.close();
    });
    const content = new ConversationLog({ log, input, alertUser: () => this.#alertUser() });
    return { ...panel, content };
  }

  #submit(): void {
    const { conversation } = this.#session ?? {};
    if (!this.#parts || !conversation) return;
    if (conversation.busy) conversation.stop();
    else if (conversation.send(this.#parts.input.value)) this.#setInput("");
  }

  /** Sends the spoken question. If that's not possible now, appends it to the text in the field. */
  #submitTranscript(text: string): void {
    if (!this.#parts || this.#session?.conversation.send(text)) return;
    this.#setInput([this.#parts.input.value.trim(), text].filter(Boolean).join(" "));
  }

  #setInput(text: string): void {
    if (this.#parts) this.#parts.input.value = text;
    this.#fitInput();
  }

  #fitInput(): void {
    const input = this.#parts?.input;
    if (!input) return;
    input.style.height = "";
    input.style.height = `${Math.min(input.scrollHeight, MAX_INPUT_HEIGHT)}px`;
  }

  #showStatus(status: string): void {
    if (this.#parts) this.#parts.status.textContent = status;
  }

  #render(): void {
    const parts = this.#parts;
    if (!parts || !this.#session) return;
    const { conversation, voiceInput } = this.#session;
    const { config, isDisabled } = conversation.settings;
    const { fab, title, note, log, input, mic } = parts;

    const accent = this.getAttribute("accent")?.trim() ?? "";
    this.style.setProperty("--cva-accent", colorPattern.test(accent) ? accent : null);
    title.textContent = this.appName;
    fab.ariaLabel = texts.open(this.appName);
    note.hidden = !config?.cloudNotice;
    note.textContent = config?.cloudNotice ?? "";
    log.toggleAttribute("data-nofb", !config?.feedback?.enabled);
    log.toggleAttribute("data-norep", !config?.feedback?.allowReports);

    const { isRecording } = voiceInput;
    mic.hidden = !config?.voice.enabled;
    mic.disabled = isDisabled || (Boolean(conversation.busy) && !isRecording);
    mic.ariaPressed = `${isRecording}`;
    nameButton(mic, isRecording ? voiceTexts.stop : voiceTexts.record);
    input.disabled = isDisabled;
    fab.hidden = isDisabled;
    this.#showBusy(parts, conversation, isRecording);
    parts.content.show(conversation);

    // During a question, the panel stays open: it shows why the question was rejected.
    const isNewlyDisabled = isDisabled && !this.hasAttribute("data-disabled");
    this.toggleAttribute("data-disabled", isDisabled);
    if (isNewlyDisabled && !conversation.busy) this.close();
  }

  #showBusy(
    { send, announcement }: Parts,
    { busy, settings }: AssistantConversation,
    isRecording: boolean,
  ): void {
    send.disabled = settings.isDisabled || busy === "action";
    if (busy === this.#shownBusy && send.firstChild) return;
    this.#shownBusy = busy;
    if (busy !== "action") announcement.textContent = "";
    const isAnswering = busy === "reply";
    send.className = isAnswering ? "send stop" : "send";
    send.replaceChildren(createIcon(isAnswering ? "stop" : "send"));
    if (isAnswering) nameButton(send, texts.stop);
    else nameButton(send, texts.send, texts.sendTip);
    this.#showStatus(busy ? texts.busy[busy] : isRecording ? voiceTexts.recording : "");
  }
}

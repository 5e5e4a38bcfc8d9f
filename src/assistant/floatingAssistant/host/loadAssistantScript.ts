const elementName = "corvanta-assistant";

let assistantScriptPromise: Promise<void> | undefined;

/**
 * Loads the floating assistant's script once for each page. After a failure the next call tries
 * again.
 */
export function loadAssistantScript(): Promise<void> {
  assistantScriptPromise ??= fetchScript();
  return assistantScriptPromise;
}

async function fetchScript(): Promise<void> {
  if (window.CorvantaAssistant && customElements.get(elementName)) return;
  const script = document.createElement("script");
  script.src = `/${elementName}.js`;
  script.async = true;
  await new Promise<void>((resolve, reject) => {
    script.onload = () => resolve();
    script.onerror = () => {
      assistantScriptPromise = undefined;
      script.remove();
      // untranslated: never shown on a screen.
      reject(new Error("Nie udało się wczytać asystenta."));
    };
    document.head.append(script);
  });
}

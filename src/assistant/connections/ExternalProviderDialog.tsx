import { CheckField } from "../../core/forms/CheckField";
import { FormDialog } from "../../core/forms/FormDialog";
import type { Action } from "../../core/loading/useAction";
import { aiProviderNames, EXTERNAL_CONSENT, type ExternalAiProvider } from "./aiConnections";

interface ExternalProviderDialogProps {
  provider: ExternalAiProvider;
  write: Action;
  onConfirm: (isConfirmed: boolean) => void;
  onClose: () => void;
}

/** External providers receive the school's texts and cost money, so ask for confirmation. */
export function ExternalProviderDialog(props: ExternalProviderDialogProps) {
  const { provider, write, onConfirm, onClose } = props;
  return (
    <FormDialog
      title="Włącz dostawcę zewnętrznego"
      write={write}
      onSubmit={(form) => onConfirm(form.checked("confirmExternal"))}
      onClose={onClose}
      draftKey={`ai-provider ${provider}`}
      submit={{ label: "Włącz dostawcę", busyLabel: "Włączam…", icon: "Check" }}
      brief
    >
      <p>
        {`${aiProviderNames[provider]} będzie obsługiwać funkcje tekstowe dorosłych w tej przestrzeni zamiast Tavenor. Uczniowie nadal nie korzystają z dostawców zewnętrznych, a asystent w aplikacji pozostaje przy Tavenor.`}
      </p>
      <CheckField name="confirmExternal" label={EXTERNAL_CONSENT} required />
    </FormDialog>
  );
}

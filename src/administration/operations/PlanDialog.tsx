import type { SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { checkNewest } from "../../core/forms/checkNewest";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useAction } from "../../core/loading/useAction";
import type { PlatformOverview } from "./platform";

interface PlanDialogProps {
  plan: SubscriptionPlan;
  onClose: () => void;
  onSaved: () => void;
}

export function PlanDialog({ plan, onClose, onSaved }: PlanDialogProps) {
  const write = useAction();

  async function save(form: FormReader) {
    const body = {
      name: form.text("name"),
      monthlyCents: Math.round(form.number("monthlyCents") * 100),
      annualCents: Math.round(form.number("annualCents") * 100),
      studentLimit: form.number("studentLimit") || 0,
      features: form.text("features").split("\n").filter(Boolean),
      active: form.checked("active"),
    };
    const saved = await write.run(async () => {
      const { plans } = await apiJson<PlatformOverview>("/platform");
      const newest = plans.find(({ id }) => id === plan.id);
      checkNewest({ sent: body, shown: bodyOf(plan), newest: newest && bodyOf(newest) });
      await apiSend(apiPath`/platform/plans/${plan.id}`, body, "PUT");
    });
    if (!saved) return;
    onClose();
    onSaved();
  }

  // The price fields are in PLN. Their names are those in the request, which contains cents.
  const price = { type: "number", step: 0.01, min: 0, required: true } as const;
  return (
    <FormDialog
      title={`Plan: ${plan.name}`}
      wide
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={`plan ${plan.id}`}
      detectsConflicts
      stored={plan}
      submit={{ label: "Zapisz plan" }}
    >
      <FormFields>
        <Field label="Nazwa" name="name" defaultValue={plan.name} required maxLength={100} wide />
        <Field
          label="Miesiąc (PLN)"
          name="monthlyCents"
          defaultValue={plan.monthly_cents / 100}
          {...price}
        />
        <Field
          label="Rok (PLN)"
          name="annualCents"
          defaultValue={plan.annual_cents / 100}
          {...price}
        />
        <Field
          label="Limit uczniów"
          name="studentLimit"
          type="number"
          min={1}
          // 0 means no limit, but the field would reject it.
          defaultValue={plan.student_limit || undefined}
        />
        <Field
          label="Opis korzyści (jedna w wierszu)"
          name="features"
          rows={5}
          defaultValue={plan.features.join("\n")}
        />
        <CheckField label="Plan dostępny" name="active" defaultChecked={plan.active} />
      </FormFields>
    </FormDialog>
  );
}

/** The plan's stored values with the names that they have in a request. */
const bodyOf = ({ name, features, active, ...plan }: SubscriptionPlan) => ({
  name,
  monthlyCents: plan.monthly_cents,
  annualCents: plan.annual_cents,
  studentLimit: plan.student_limit,
  features,
  active,
});

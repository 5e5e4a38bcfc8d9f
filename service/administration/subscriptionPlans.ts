/*
 * Serves the public offer to anyone and lets platform operators change a plan's name, prices,
 * limit, features and active flag. publishedPlans decides what is on sale, both for the public
 * page and for the checkout, so a plan switched off here disappears from both at once.
 */
import { z } from "zod";
import type { PublicOffer } from "../../src/business/plans/publicOffer";
import type { SubscriptionPlan } from "../../src/business/plans/subscriptionPlan";
import { requiredText } from "../../src/core/school/fieldRules";
import { platformAdminRoles } from "../../src/core/school/roles";
import { userIdsWithRoles } from "../communication/noticeRecipients";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import { listArticles } from "../site/articles";
import type { Store } from "../store/openStore";
import { plansIn } from "./planStore";
import { managesWholePlatform } from "./platformRights";

/**
 * Whole cents up to 100,000,000, which is 1,000,000.00 in the main unit. A value such as 19.5 is
 * refused, not rounded.
 */
const price = z.number().int().min(0).max(100_000_000);
const planInput = z.object({
  name: requiredText(100),
  monthlyCents: price,
  annualCents: price,
  studentLimit: z.number().int().min(0).max(200_000),
  features: z.array(z.string().max(200)).max(30),
  active: z.boolean(),
});

/** Everyone can read the published plans. Platform operators can change plans. */
export const subscriptionPlans: ApiModule = (api) => {
  api.get(
    "/public",
    { access: "open" },
    (call): PublicOffer => ({
      plans: publishedPlans(call.store),
      plansLocale: "pl",
      plansTranslationAvailable: call.locale === "pl",
      ...listArticles(call.locale),
    }),
  );

  api.put("/platform/plans/:id", { history: false }, (call) => {
    call.allow(platformAdminRoles);
    const plan = plansIn(call.store).find(call.params.id);
    if (!plan) throw Refusal.notFound();
    // The role alone is enough for a test plan. A plan that isn't marked as a test also needs
    // rights over the whole platform.
    if (!plan.is_test && !managesWholePlatform(call)) {
      throw Refusal.forbidden("Cennik publiczny zmienia tylko właściciel platformy.");
    }
    const { name, monthlyCents, annualCents, studentLimit, features, active } =
      call.read(planInput);
    // The stored plan is spread first, so the fields missing from planInput, such as is_test, keep
    // their values and can't be changed by a request.
    plansIn(call.store).save({
      ...plan,
      name,
      monthly_cents: monthlyCents,
      annual_cents: annualCents,
      student_limit: studentLimit,
      features,
      active,
    });
    call.reloadScreens(
      userIdsWithRoles(platformAdminRoles, call.store, { schoolId: call.school.id }),
    );
  });
};

/** The plans that the public site shows. */
export function publishedPlans(store: Store): SubscriptionPlan[] {
  const plans = plansIn(store).all();
  return plans.filter((plan) => plan.active && !plan.is_test);
}

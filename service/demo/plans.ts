/*
 * Holds the first price list for schools, teachers and families, and stores it when there are no
 * plans yet. Saving completes each entry with the two flags that the list leaves out or gives only
 * for a test plan. The demo leads and the neighbouring schools name plans by id, so an id can't be
 * changed here alone.
 */
import type { SubscriptionPlan } from "../../src/business/plans/subscriptionPlan";
import { plansIn } from "../administration/planStore";
import type { Store } from "../store/openStore";

/**
 * `active` can't be set in an entry, since addPlans decides it. `is_test` can only be true or left
 * out, so ordinary plans needn't mention it.
 */
type DemoPlan = Omit<SubscriptionPlan, "active" | "is_test"> & { is_test?: true };

/**
 * Prices are whole cents, and the underscore only sets off the last two digits: 249_00 is 24900,
 * or 249.00. A year costs ten times the monthly price, as in 10 × 249_00 = 2490_00. The features
 * also state the pupil limit in words, so `student_limit` and that text must be changed together.
 */
const demoPlans: readonly DemoPlan[] = [
  {
    id: "szkola-start",
    name: "Szkoła Start",
    audience: "SCHOOL",
    monthly_cents: 249_00,
    annual_cents: 2490_00,
    student_limit: 200,
    features: [
      "Dziennik, frekwencja i plan tygodnia",
      "Wiadomości i zgody rodziców",
      "Usprawiedliwienia bez papieru",
      "Do 200 uczniów",
      "Wzory pism i dokumentów szkoły",
    ],
  },
  {
    id: "cala-szkola",
    name: "Cała szkoła",
    audience: "SCHOOL",
    monthly_cents: 449_00,
    annual_cents: 4490_00,
    student_limit: 800,
    features: [
      "Wszystko z pakietu Szkoła Start",
      "Sprawdziany i karty odpowiedzi",
      "Pracownia lekcji i materiały z Veltą",
      "Klasyfikacja i archiwum roku",
      "Do 800 uczniów",
      "Wczesne ostrzeżenia i raporty",
    ],
  },
  {
    id: "zespol-szkol",
    name: "Zespół szkół",
    audience: "SCHOOL",
    // The price is agreed with each client.
    monthly_cents: 0,
    annual_cents: 0,
    student_limit: 1200,
    features: [
      "Wszystko z pakietu Cała szkoła",
      "Zestawienia wielu placówek",
      "Wdrożenie etapami",
      "Do 1200 uczniów",
    ],
  },
  {
    id: "pracownia",
    name: "Pracownia",
    audience: "TEACHER",
    monthly_cents: 29_00,
    annual_cents: 290_00,
    student_limit: 30,
    features: [
      "Własne grupy i oceny",
      "Scenariusze lekcji i karty pracy",
      "Quizy na telefonach uczniów",
      "Do 30 uczniów",
    ],
  },
  {
    id: "pracownia-plus",
    name: "Pracownia Plus",
    audience: "TEACHER",
    monthly_cents: 49_00,
    annual_cents: 490_00,
    student_limit: 120,
    features: [
      "Wszystko z pakietu Pracownia",
      "Sprawdziany online i karty odpowiedzi",
      "Materiały przygotowane z Veltą",
      "Do 120 uczniów",
    ],
  },
  {
    id: "dom",
    name: "Dom",
    audience: "FAMILY",
    monthly_cents: 19_00,
    annual_cents: 190_00,
    student_limit: 1,
    features: [
      "Codzienna nauka i misje dla dziecka",
      "Tutor AI, który podpowiada krok po kroku",
      "Bezpieczny internet w opowieściach",
      "Do 1 dziecka",
    ],
  },
  {
    id: "dom-i-rodzenstwo",
    name: "Dom i rodzeństwo",
    audience: "FAMILY",
    monthly_cents: 29_00,
    annual_cents: 290_00,
    student_limit: 4,
    features: [
      "Wszystko z pakietu Dom",
      "Osobne konto i awatar dla każdego dziecka",
      "Do 4 dzieci",
    ],
  },
  {
    id: "szkola-probna",
    name: "Szkoła próbna",
    audience: "SCHOOL",
    monthly_cents: 1_00,
    annual_cents: 10_00,
    student_limit: 50,
    features: ["Wszystkie funkcje na fikcyjnych danych", "Do 50 kont uczniów"],
    is_test: true,
  },
];

/** Adds the first plans only once, since operators change them later. */
export function addPlans(store: Store): void {
  const plans = plansIn(store);
  // One stored plan of any kind is enough to skip the whole list. A plan or price changed in the
  // list later therefore has no effect on a store that already has plans.
  if (plans.all().length) return;
  // The order of the fields matters. `is_test` comes before the entry, so that the true of
  // "szkola-probna" replaces the default, and `active` comes last, so that each plan starts out
  // active.
  for (const plan of demoPlans) plans.save({ is_test: false, ...plan, active: true });
}

/*
 * Loads the public offer and lets the visitor narrow it by kind of customer and billing period.
 * The period is read from the address on each render and written back when a tab is chosen, while
 * the kind lives in component state. The plans of the chosen kind give both the cards and the
 * largest saving advertised on the yearly tab. Loading, failure and an empty offer each have their
 * own message.
 */
import { useId, useState } from "react";
import { Link } from "react-router";
import {
  maxSavingPercent,
  periodFromSlug,
  periodToSlug,
  planContactTargets,
} from "../../business/plans/planPrices";
import { addOfferDefaults, type PublicOffer } from "../../business/plans/publicOffer";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { RetryButton } from "../../core/kit/RetryButton";
import { Tabs } from "../../core/kit/Tabs";
import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { useLoad } from "../../core/loading/useLoad";
import { useLocale } from "../../core/locale/LocaleProvider";
import type { AccountType } from "../../core/school/bootstrap";
import { contactUrlForAudience } from "../blocks/contactUrlForAudience";
import { LinkArrow } from "../blocks/LinkArrow";
import { PlanPriceCards } from "./PlanPriceCards";

/**
 * The keys are the values compared with each plan's `audience`, and the tabs hand them back as the
 * new kind. Only the labels can be reworded freely.
 */
const audiences = { SCHOOL: "Szkoła", TEACHER: "Nauczyciel", FAMILY: "Rodzina" };
const periods = { monthly: "Miesięcznie", annual: "Rocznie" };

/**
 * The plans for each kind of customer. The period is part of the address, so that a shared link
 * shows the same prices.
 */
export function PricingPanel() {
  // Has two uses: it makes the request differ for each language, and it decides whether to show
  // the note that the offer is available in Polish.
  const locale = useLocale();
  // The server translates the plans. The fragment is not sent, but makes them load again when the
  // user changes the language.
  const offer = useLoad<PublicOffer>(`/public#${locale}`, { addDefaults: addOfferDefaults });
  // Not part of the address, so a reloaded page or a shared link starts with the school plans
  // again, even though it keeps the period.
  const [kind, setKind] = useState<AccountType>("SCHOOL");
  const { read, change } = useQueryParameters();
  // Links the saving mark on the yearly tab to the paragraph that explains it. Both depend on
  // `saving > 0`, so the mark does not point to an empty explanation.
  const noteId = useId();

  // A missing parameter gives monthly prices. The slugs written by `periodToSlug` must be ones
  // that `periodFromSlug` can read back, or choosing a tab would have no lasting effect.
  const period = periodFromSlug(read("okres")) ?? "monthly";
  // The list is empty both before the offer arrives and when it has nothing for this kind. The
  // empty state below therefore also checks `offer.data`; without that, it would appear during
  // loading. Filtering keeps the order of the offer, which decides the highlighted card.
  const plans = offer.data?.plans.filter(({ audience }) => audience === kind) ?? [];
  // Covers just the chosen kind, so the percentage can change when the visitor moves from schools
  // to families.
  const saving = maxSavingPercent(plans);

  // Error, loading and plans are tested separately, not as one choice, so a notice can stand above
  // plans that are still there. The translation note compares with `false` exactly: before the
  // offer loads the value is undefined, and no note appears.
  return (
    <>
      <div className="vx-choices">
        <Tabs label="Odbiorca pakietu" tabs={audiences} value={kind} onValue={setKind} />
        <Tabs
          label="Okres pakietu"
          tabs={periods}
          mark={saving > 0 ? { on: "annual", text: `−${saving}%`, describedBy: noteId } : undefined}
          value={period}
          onValue={(next) => change({ okres: periodToSlug(next) }, "inPlace")}
        />
        <p id={noteId}>
          {saving > 0 &&
            (period === "annual"
              ? `Rozliczenie roczne: oszczędzasz do ${saving}% w porównaniu z dwunastoma płatnościami miesięcznymi.`
              : `Wybierz rozliczenie roczne i zaoszczędź do ${saving}%.`)}
        </p>
        <p className="visually-hidden" role="status">
          {period === "annual"
            ? "Pokazujemy ceny przy rozliczeniu rocznym."
            : "Pokazujemy ceny przy rozliczeniu miesięcznym."}
        </p>
      </div>
      <div className="vx-offer">
        <ErrorNotice error={offer.error} />
        {offer.error && <RetryButton onRetry={offer.reload} />}
        {offer.loading && (
          <p className="vx-loading" role="status">
            Wczytuję aktualne pakiety…
          </p>
        )}
        {locale === "en" && offer.data?.plansTranslationAvailable === false && (
          <p role="status" lang="en" translate="no">
            This offer is currently available in Polish.
          </p>
        )}
        {offer.data && !plans.length && (
          <EmptyState
            icon="ReceiptText"
            title="Gotowego pakietu jeszcze tu nie ma"
            text="Napisz, czego potrzebujesz, a odpowiemy z propozycją."
          >
            <Link to={contactUrlForAudience(planContactTargets[kind].dla)} className="button">
              Napisz do nas
              <LinkArrow />
            </Link>
          </EmptyState>
        )}
        {offer.data && plans.length > 0 && (
          <PlanPriceCards
            plans={plans}
            period={period}
            kind={kind}
            plansLocale={offer.data.plansLocale}
          />
        )}
        <p className="vx-note vx-small-print">
          <Icon name="Info" size={18} />
          <span>
            Ceny brutto w PLN za wskazany okres. Szczegóły VAT przedstawiamy przed zamówieniem
            zgodnie z konfiguracją sprzedawcy. Oferta określa limity, zasady AI i odnowienia.
            Zamówienie i płatność online są dostępne w panelu konta po uruchomieniu operatora
            płatności; funkcje AI działają po skonfigurowaniu dostawcy. Zapytanie nie uruchamia
            subskrypcji.
          </span>
        </p>
      </div>
    </>
  );
}

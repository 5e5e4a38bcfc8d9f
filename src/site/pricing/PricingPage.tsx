/*
 * Lays out the price list page: a heading with the interactive price panel, three rules on school
 * and family access, common questions and a call to make contact. The page itself holds just fixed
 * content and has no state. Loading the offer and choosing a customer or period happen inside
 * `PricingPanel`, so a failed load leaves the rest of the page readable.
 */
import { Icon } from "../../core/kit/Icon";
import { parent } from "../audiences/stories/parent";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { type FaqItem, FaqSection } from "../blocks/FaqSection";
import { PageHeading } from "../blocks/PageHeading";
import { SectionHeading } from "../blocks/SectionHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteLayout } from "../SiteLayout";
import { PricingPanel } from "./PricingPanel";
import "./PricingPage.css";

/**
 * The icon name is also the React key of its block, so two rules must not share an icon. `as
 * const` keeps each name as a literal type instead of a general string, which lets the compiler
 * check it where `Icon` uses it.
 */
const rules = [
  {
    icon: "School",
    title: "Umowa ze szkołą",
    text: "Zakres kont uczniów i rodziców ustala oferta szkoły. Za samo czytanie wiadomości ze szkoły rodzic nie płaci osobno.",
  },
  {
    icon: "Heart",
    title: "Opcjonalny pakiet rodzinny",
    text: "Rozszerzenia do nauki w domu mogą być osobnym abonamentem. Rodzina wybiera go świadomie, także gdy szkoła dziecka nie korzysta z VovazEzozer.",
  },
  {
    icon: "Building2",
    title: "Wiele placówek",
    text: "Wspólne wdrożenie, wsparcie, zestawienia i limity AI wyceniamy indywidualnie.",
  },
] as const;

/**
 * Each item is a question followed by its answer. The first two come from the parent's story by
 * position, so reordering that list changes this page as well. `slice` copies them without
 * touching the original, and a list shorter than two simply adds fewer questions.
 */
const questions: readonly FaqItem[] = [
  // What a family wants to know before it pays.
  ...parent.faq.slice(0, 2),
  [
    "Czy pakiet indywidualny daje dostęp do szkoły?",
    "Nie. Własna przestrzeń nauczyciela lub rodziny jest oddzielona od szkół. Informacje ze szkoły zobaczysz, gdy szkoła da Ci konto i powiąże je z klasą lub dzieckiem.",
  ],
  [
    "Czy w trakcie współpracy można zmienić moduły?",
    "Zakres zmian i sposób ich rozliczenia ustalamy w umowie.",
  ],
];

export const PricingPage = () => (
  <SiteLayout>
    <SiteBreadcrumbs items={[["/cennik", "Pakiety i ceny"]]} />
    <section className="vx-pricing vx-wide">
      <div>
        <PageHeading
          tag="PRZESTRZEŃ DO ROZWOJU"
          title="Dobry plan"
          accent="dla Twoich potrzeb."
          lead="Cała szkoła, własna pracownia lub wspólna nauka w domu."
        />
      </div>
      <PricingPanel />
    </section>
    <section className="vx-wide">
      <SectionHeading title="Dostęp szkolny i domowe dodatki — czytelne zasady." />
      <div className="vx-rules">
        {rules.map(({ icon, title, text }) => (
          <div key={icon}>
            <Icon name={icon} size={28} />
            <h3>{title}</h3>
            <p>{text}</p>
          </div>
        ))}
      </div>
    </section>
    <FaqSection items={questions} />
    <ContactCallToAction />
  </SiteLayout>
);

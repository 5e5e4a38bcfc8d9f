/*
 * Puts the home page together from shared blocks: the hero goes into the layout's top slot, and
 * the sections follow as its children in reading order. The page holds no state; its own data are
 * the constants with the chosen features, the principles and the path of a picture. Most of the
 * visible texts are written here in Polish, and english.ts holds English texts for many of them
 * under the same wording, so the two need to be edited together.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { FaqSection } from "../blocks/FaqSection";
import { FeatureGrid } from "../blocks/FeatureGrid";
import { LinkArrow } from "../blocks/LinkArrow";
import { NumberedSteps } from "../blocks/NumberedSteps";
import { RoleNavigation } from "../blocks/RoleNavigation";
import { SectionHeading } from "../blocks/SectionHeading";
import type { FeatureId } from "../features/featureCards";
import { ReviewsHomeStrip } from "../reviews/ReviewsHomeStrip";
import { SiteLayout } from "../SiteLayout";
import { SchoolDayTabs } from "../showcase/SchoolDayTabs";
import { ScreenShowcase } from "../showcase/ScreenShowcase";
import { CustomerCards } from "./CustomerCards";
import { SiteHomeHero } from "./SiteHomeHero";
import "./HomePage.css";

/**
 * A selection for the home page, not the whole catalogue. The heading above the grid says "Osiem
 * funkcji", and its English text says eight, so adding or removing an id means changing both
 * texts. The type FeatureId turns a misspelt id into a compile error.
 */
const features: FeatureId[] = [
  "generator-lekcji",
  "dziennik",
  "ai-tutor",
  "bank-pytan",
  "plan-zastepstwa",
  "veltaquest",
  "frekwencja",
  "komunikacja",
];

/**
 * The icon is also the React key in the list, so each may occur only once. With as const, the
 * names keep their literal types and can be checked against the names that Icon accepts; as plain
 * strings they couldn't. All entries link to the same page, /bezpieczenstwo.
 */
const principles = [
  { icon: "LockKeyhole", label: "Role i powiązania" },
  { icon: "UserRoundCog", label: "Decyzja nauczyciela" },
  { icon: "ShieldCheck", label: "Polityka szkoły" },
  { icon: "History", label: "Historia zmian" },
  { icon: "HeartHandshake", label: "Prywatność rozmowy" },
  { icon: "Layers", label: "Etapowe wdrożenie" },
] as const;

/**
 * The common start of three files, which differ in their width: -640.webp, -960.webp and
 * -1536.webp. The browser chooses one by the sizes attribute. In a window 700 pixels wide the
 * picture counts as 700 wide, and in one of 1600 as 92% of that, 1472, for which 1536 is enough on
 * a screen of normal density. The fallback image uses the largest file, and its width and height
 * let the browser reserve the space before the picture loads.
 */
const learningPicture = "/campaign-20261018/learning";

/**
 * The ids dla-kogo, funkcje and ekrany can be the targets of links with a fragment, so renaming
 * one breaks such links. The section about AI promises four steps, three of them the visitor's: in
 * the list, only the second is done by AI. A change to these steps must keep the sentence true.
 * The last blocks, from SchoolDayTabs on, stand outside the sections here and get no vx-wide class
 * from this page.
 */
export const HomePage = () => (
  <SiteLayout top={<SiteHomeHero />}>
    <section id="dla-kogo" className="vx-home-audiences vx-wide">
      <SectionHeading
        title="Ta sama szkoła. Różne potrzeby."
        text="Wybierz swoją rolę i zobacz, co się w niej przyda."
      />
      <RoleNavigation full />
    </section>
    <section id="funkcje" className="vx-wide">
      <SectionHeading
        tag="CODZIENNOŚĆ LEPIEJ POŁĄCZONA"
        title="Od przygotowania lekcji do pierwszego „już rozumiem”."
        text="Osiem funkcji na dobry początek. Pozostałe znajdziesz w katalogu."
        link={["/funkcje", "Wszystkie możliwości"]}
      />
      <FeatureGrid ids={features} />
    </section>
    <section id="ekrany" className="vx-soft">
      <div className="vx-wide">
        <SectionHeading
          tag="PRAWDZIWE EKRANY"
          title="Zobacz system z bliska."
          text="To widoki działającej aplikacji, na komputerze i w telefonie."
        />
        <ScreenShowcase />
      </div>
    </section>
    <section className="vx-wide">
      <SectionHeading
        title="AI pomaga. Człowiek decyduje."
        text="Od pomysłu do gotowego materiału prowadzą cztery kroki. Trzy z nich są Twoje."
      />
      <NumberedSteps
        items={[
          "Opisujesz cel i kontekst",
          "AI przygotowuje szkic",
          "Sprawdzasz i dostosowujesz",
          "Zatwierdzasz i korzystasz",
        ]}
      />
      <div className="vx-editorial">
        <picture>
          <source
            type="image/webp"
            srcSet={`${learningPicture}-640.webp 640w, ${learningPicture}-960.webp 960w, ${learningPicture}-1536.webp 1536w`}
            sizes="(max-width: 760px) 100vw, 92vw"
          />
          <img
            src={`${learningPicture}-1536.webp`}
            width="1536"
            height="1024"
            loading="lazy"
            decoding="async"
            alt="Nauczycielka i uczennica wspólnie rozwiązują zadanie z geometrii"
          />
        </picture>
        <div>
          <p className="eyebrow">TECHNOLOGIA BLISKO CZŁOWIEKA</p>
          <h3>Najlepszy wynik to uczeń, który rozumie i potrafi wytłumaczyć.</h3>
          <p className="vx-text">
            Tutor pomaga pytaniami i wskazówkami. Nauczyciel sprawdza materiały, a szkoła ustala
            zasady dostępu do AI. Przygotowany materiał nigdy nie publikuje się sam i nie wystawia
            ocen.
          </p>
          <Link to="/bezpieczenstwo" className="vx-text-link">
            Poznaj zasady odpowiedzialnego korzystania
            <LinkArrow />
          </Link>
        </div>
      </div>
    </section>
    <section className="vx-wide">
      <SectionHeading
        title="Dla całej szkoły. Także dla Ciebie indywidualnie."
        text="Nauczyciel i rodzina mogą zacząć sami, także wtedy, gdy szkoła nie korzysta z VovazEzozer."
      />
      <CustomerCards />
      <p className="vx-centred-link">
        <Link to="/cennik" className="button">
          Porównaj propozycje pakietów
          <LinkArrow />
        </Link>
      </p>
    </section>
    <section className="vx-home-principles vx-wide">
      <SectionHeading
        title="Technologia z zasadami."
        text="Dostęp wynika z roli, publikację zatwierdza człowiek, a reguły ustala szkoła."
      />
      <ul>
        {principles.map(({ icon, label }) => (
          <li key={icon}>
            <Link to="/bezpieczenstwo">
              <Icon name={icon} />
              <b>{label}</b>
            </Link>
          </li>
        ))}
      </ul>
    </section>
    <SchoolDayTabs />
    <ReviewsHomeStrip />
    <FaqSection />
    <ContactCallToAction title="Zbudujmy dobry początek dla Twojej szkoły." />
  </SiteLayout>
);

/*
 * Builds the public page at /o-nas from shared site blocks: a breadcrumb, a heading, three
 * paragraphs, a grid of chosen features and a closing call to contact. It holds no state and loads
 * nothing itself, so data only flows down, as props written in the markup.
 */
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { FeatureGrid } from "../blocks/FeatureGrid";
import { PageHeading } from "../blocks/PageHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteLayout } from "../SiteLayout";
import "./AboutPage.css";

/**
 * The Polish text here also serves as the keys in english.ts, so a reworded sentence needs the
 * same change there. JSX joins wrapped lines with one space, which is why a paragraph spread over
 * three lines still equals its one-line key.
 */
export const AboutPage = () => (
  <SiteLayout>
    <SiteBreadcrumbs items={[["/o-nas", "O VovazEzozer"]]} />
    <section className="vx-wide">
      <PageHeading
        tag="CORVANTA · VOVAZEZOZER"
        title="Więcej możliwości."
        accent="Bliżej ludzi."
        lead="Tworzymy wspólną przestrzeń dla nauki, organizacji i relacji w szkole."
      />
    </section>
    <section className="vx-about vx-wide">
      <p>
        Technologia powinna pomagać w codziennych zadaniach, a ważne decyzje zostawiać ludziom.
        Dlatego łączymy pracownię nauczyciela, naukę ucznia, rozmowę z rodzicami i organizację pracy
        szkoły.
      </p>
      <p>
        Każdy ma tu swoją rolę. AI wspiera samodzielne myślenie, nauczyciel sprawdza treść i
        decyduje o jej użyciu, rodzic widzi to, co pomaga wspierać dziecko, a dyrekcja ustala zasady
        i zakres wdrożenia.
      </p>
      <p>
        Rozwijamy VovazEzozer etapami. Pokazujemy, co potrafi i gdzie ma granice, i zbieramy uwagi.
        Nie wymyślamy opinii, wskaźników skuteczności ani partnerstw.
      </p>
    </section>
    <section className="vx-wide">
      <FeatureGrid ids={["ai-tutor", "generator-lekcji", "wsparcie-rodziny", "uprawnienia"]} />
    </section>
    <ContactCallToAction title="Wspólnie sprawdźmy, co przyda się Twojej szkole." />
  </SiteLayout>
);

/*
 * Presents the app for computers and phones at /aplikacja, with links to the download page, the
 * sign-in page and the page about voice. One small list drives the row of phones: each entry's id
 * is turned into a screen by findShowcaseScreen and drawn in a PhoneFrame. The large picture at
 * the top takes screen ids directly as props instead. The page keeps no state of its own.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { LinkArrow } from "../blocks/LinkArrow";
import { PageHeading } from "../blocks/PageHeading";
import { RoleNavigation } from "../blocks/RoleNavigation";
import { SectionHeading } from "../blocks/SectionHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteLayout } from "../SiteLayout";
import { PhoneFrame } from "../showcase/DeviceFrames";
import { findShowcaseScreen } from "../showcase/findShowcaseScreen";
import { HeroStage } from "../showcase/HeroStage";
import { signInPath } from "../signInPath";
import "./AppPage.css";

/**
 * Each screen id does two jobs: it is the argument for findShowcaseScreen and the React key of the
 * figure, so an id must be one that function can find and must not occur twice. The caption is
 * also used twice, as the label of the phone frame and as the visible text under it. The order
 * here is the order of the phones on the page.
 */
const appStartScreens = [
  { screen: "s-start", caption: "Uczeń" },
  { screen: "t-start", caption: "Nauczyciel" },
  { screen: "p-start", caption: "Rodzic" },
  { screen: "d-start", caption: "Dyrektor" },
];

/**
 * The extra paragraphs and buttons are children of PageHeading, so that block decides where they
 * appear next to the title and lead. signInPath() is called while rendering, not once when the
 * module loads, so the link gets whatever path the function returns at that moment. The row of
 * phones needs its tabIndex of 0 to take keyboard focus, and its aria-label gives the focused
 * region a name.
 */
export const AppPage = () => (
  <SiteLayout>
    <SiteBreadcrumbs items={[["/aplikacja", "Aplikacja"]]} />
    <section className="vx-opening vx-wide">
      <div>
        <PageHeading
          tag="NA KOMPUTERZE I W TELEFONIE"
          title="Twoja szkoła."
          accent="W Twoim rytmie."
          lead="Jedno konto i widok dopasowany do roli."
        >
          <p className="vx-text">
            Nauczyciel przygotowuje materiały na komputerze, rodzic czyta wiadomość w telefonie, a
            uczeń ćwiczy na szkolnym tablecie. To jedno środowisko, w którym każdy ma swoje
            uprawnienia.
          </p>
          <p className="vx-actions">
            <Link to="/pobierz" className="button primary">
              <Icon name="Download" />
              Pobierz Androida
            </Link>
            <Link to={signInPath()} className="button">
              Otwórz wersję web
              <LinkArrow />
            </Link>
          </p>
          <p className="vx-note vx-app-note">
            <Icon name="Info" size={18} />
            <span>
              Android jest udostępniany jako podpisany instalator APK. iPhone i iPad mogą korzystać
              z przeglądarki. Publikacja w sklepach i podpisana aplikacja iOS pozostają do
              przygotowania.
            </span>
          </p>
        </PageHeading>
      </div>
      <HeroStage
        photo="room"
        photoAlt="Sala lekcyjna przygotowana do zajęć"
        laptop="s-quests"
        phone="p-start"
      />
    </section>
    <section className="vx-wide">
      <SectionHeading
        tag="JEDNA APLIKACJA"
        title="Cztery światy w jednym telefonie."
        text="Po zalogowaniu wygląd i nawigacja dopasowują się do roli. Poniżej prawdziwe ekrany startowe."
      />
      <section
        className="vx-phones"
        aria-label="Ekrany startowe"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: without focus, the keyboard can't scroll it.
        tabIndex={0}
      >
        {appStartScreens.map(({ screen, caption }) => (
          <figure key={screen}>
            <PhoneFrame screen={findShowcaseScreen(screen)} label={caption} />
            <figcaption>{caption}</figcaption>
          </figure>
        ))}
      </section>
    </section>
    <section className="vx-wide">
      <SectionHeading title="Wybierz widok, którego potrzebujesz." />
      <RoleNavigation />
      <div className="vx-app-voice">
        <Icon name="Mic" size={65} />
        <div>
          <h3>Powiedz, co chcesz otworzyć.</h3>
          <p className="vx-text">
            Centrum poleceń otworzy plan albo przygotuje formularz lekcji. Zanim cokolwiek się
            stanie, pokaże rozpoznaną czynność. Głos zależy od urządzenia, języka i zgód, a
            polecenie zawsze możesz po prostu napisać.
          </p>
          <Link to="/funkcje/aplikacja-glos" className="vx-text-link">
            Poznaj działanie i wymagania głosu
            <LinkArrow />
          </Link>
        </div>
      </div>
    </section>
    <ContactCallToAction />
  </SiteLayout>
);

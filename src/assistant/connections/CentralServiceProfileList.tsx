import type { CentralServiceProfile } from "./aiConnections";
import { ServiceFact } from "./ServiceFact";

const yesNoUnknown = (value: boolean | undefined) =>
  value === true ? "Tak" : value === false ? "Nie" : "Brak danych";

/** What the central service returned about itself when it was tested. */
export function CentralServiceProfileList({ profile }: { profile?: CentralServiceProfile | null }) {
  if (!profile) return null;
  const { version, release } = profile;
  const textFact = (term: string, value: string | undefined) => (
    <ServiceFact term={term} untranslated>
      {value || "—"}
    </ServiceFact>
  );
  return (
    <dl className="service-facts">
      {textFact("Usługa", profile.component)}
      {textFact("Wersja", version && release ? `${version} (${release})` : version)}
      {textFact("Kontrakt", profile.contract)}
      {textFact("Tryb", profile.mode)}
      {textFact("Profil konfiguracji", profile.profileVersion)}
      <ServiceFact term="Odbiór jakości (usługa)">
        {yesNoUnknown(profile.healthQualityAccepted)}
      </ServiceFact>
      <ServiceFact term="Odbiór jakości (profil)">
        {yesNoUnknown(profile.qualityAccepted)}
      </ServiceFact>
      {textFact("Gotowość", profile.readiness?.status)}
      <ServiceFact term="Rozmowy tekstowe">{yesNoUnknown(profile.text)}</ServiceFact>
      <ServiceFact term="Materiały strukturalne">
        {yesNoUnknown(profile.structuredOutputs)}
      </ServiceFact>
      <ServiceFact term="Głos">{yesNoUnknown(profile.audio)}</ServiceFact>
      <ServiceFact term="Chmura">{yesNoUnknown(profile.cloud)}</ServiceFact>
    </dl>
  );
}

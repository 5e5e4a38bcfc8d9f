import type { CentralServiceProfile } from "./aiConnections";
import { Fact } from "./Fact";

const yesNoUnknown = (value: boolean | undefined) =>
  value === true ? "Tak" : value === false ? "Nie" : "Brak danych";

/** What the central service returned about itself when it was tested. */
export function CentralServiceProfileList({ profile }: { profile?: CentralServiceProfile | null }) {
  if (!profile) return null;
  const { version, release } = profile;
  const text = (term: string, value: string | undefined) => (
    <Fact term={term} plain>
      {value || "—"}
    </Fact>
  );
  return (
    <dl className="service-facts">
      {text("Usługa", profile.component)}
      {text("Wersja", version && release ? `${version} (${release})` : version)}
      {text("Kontrakt", profile.contract)}
      {text("Tryb", profile.mode)}
      {text("Profil konfiguracji", profile.profileVersion)}
      <Fact term="Odbiór jakości (usługa)">{yesNoUnknown(profile.healthQualityAccepted)}</Fact>
      <Fact term="Odbiór jakości (profil)">{yesNoUnknown(profile.qualityAccepted)}</Fact>
      {text("Gotowość", profile.readiness?.status)}
      <Fact term="Rozmowy tekstowe">{yesNoUnknown(profile.text)}</Fact>
      <Fact term="Materiały strukturalne">{yesNoUnknown(profile.structuredOutputs)}</Fact>
      <Fact term="Głos">{yesNoUnknown(profile.audio)}</Fact>
      <Fact term="Chmura">{yesNoUnknown(profile.cloud)}</Fact>
    </dl>
  );
}

import { Icon } from "../../core/kit/Icon";
import { maySupportSpeech } from "../../core/phone/speech";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { canUseMicrophone, type VoiceCapability } from "./voiceCapability";

interface MicrophoneSectionProps {
  capability: VoiceCapability | undefined;
  isLoading: boolean;
  isListening: boolean;
  onListen: () => void;
  onStop: () => void;
}

/** Example commands, and a button to speak if the device can recognise speech. */
export function MicrophoneSection(props: MicrophoneSectionProps) {
  const { capability, isLoading, isListening, onListen, onStop } = props;
  const { role } = useSchool().b.user;
  const canListen = canUseMicrophone(capability);
  return (
    // On a phone focus this part, not the text field: the keyboard would cover the microphone.
    <section
      className={isListening ? "voice-microphone listening" : "voice-microphone"}
      tabIndex={-1}
      data-initial-focus={maySupportSpeech || undefined}
    >
      <span className={canListen ? "voice-orb ready" : "voice-orb"}>
        <Icon name="Mic" size={32} />
        <Icon name="AudioLines" size={24} />
      </span>
      <p>
        {teachingStaffRoles.includes(role)
          ? "„Otwórz frekwencję”, „Co mam dziś?” albo „Przygotuj kartkówkę dla klasy 4A z ułamków”."
          : "„Otwórz frekwencję”, „Co mam dziś?”, „Otwórz codzienną naukę”."}
      </p>
      {canListen ? (
        <>
          <p className="muted">
            Rozpoznawanie na urządzeniu. Język polski musi być dostępny w systemie.
          </p>
          <button type="button" className="button" onClick={isListening ? onStop : onListen}>
            <Icon name={isListening ? "Square" : "Mic"} size={18} />
            {isListening ? "Zatrzymaj" : "Naciśnij i powiedz"}
          </button>
        </>
      ) : (
        !isLoading && (
          <p className="muted">
            {capability?.reason ||
              "Możesz wpisać polecenie poniżej. Głos ucznia wymaga zgody, polityki szkoły i rozpoznawania na urządzeniu."}
          </p>
        )
      )}
    </section>
  );
}

import { Icon } from "../../core/kit/Icon";
import { isSpeechPhone } from "../../core/phone/speech";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { maySpeak, type VoiceCapability } from "./voiceCapability";

interface VoiceEarProps {
  capability: VoiceCapability | undefined;
  isAsking: boolean;
  isListening: boolean;
  onListen: () => void;
  onStop: () => void;
}

/** Example commands, and the microphone if there is one. */
export function VoiceEar(props: VoiceEarProps) {
  const { capability, isAsking, isListening, onListen, onStop } = props;
  const { role } = useSchool().b.user;
  const hears = maySpeak(capability);
  return (
    // On a phone focus this part, not the text field: the keyboard would cover the microphone.
    <section
      className={isListening ? "voice-ear listening" : "voice-ear"}
      tabIndex={-1}
      data-start={isSpeechPhone || undefined}
    >
      <span className={hears ? "voice-orb ready" : "voice-orb"}>
        <Icon name="Mic" size={32} />
        <Icon name="AudioLines" size={24} />
      </span>
      <p>
        {teachingStaffRoles.includes(role)
          ? "„Otwórz frekwencję”, „Co mam dziś?” albo „Przygotuj kartkówkę dla klasy 4A z ułamków”."
          : "„Otwórz frekwencję”, „Co mam dziś?”, „Otwórz codzienną naukę”."}
      </p>
      {hears ? (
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
        !isAsking && (
          <p className="muted">
            {capability?.reason ||
              "Możesz wpisać polecenie poniżej. Głos ucznia wymaga zgody, polityki szkoły i rozpoznawania na urządzeniu."}
          </p>
        )
      )}
    </section>
  );
}

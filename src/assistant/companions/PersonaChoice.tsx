import type { CSSProperties } from "react";
import { IconChip } from "../../core/kit/IconChip";
import { type CompanionPersona, companionPersonas } from "./companionPersonas";

interface PersonaChoiceProps {
  /** The companion for the user's own role. */
  own: CompanionPersona["id"];
  chosen: CompanionPersona["id"];
  onChoose: (id: CompanionPersona["id"]) => void;
}

export const PersonaChoice = ({ own, chosen, onChoose }: PersonaChoiceProps) => (
  <div className="companions">
    {companionPersonas.map(({ id, name, role, color, icon }) => (
      <button
        key={id}
        type="button"
        className="companion-colors"
        style={{ "--companion-color": color } as CSSProperties}
        aria-pressed={id === chosen}
        onClick={() => onChoose(id)}
      >
        <IconChip name={icon} />
        <b translate="no">{name}</b>
        <small>{role}</small>
        {id === own && <span className="badge">Dla Ciebie</span>}
      </button>
    ))}
  </div>
);

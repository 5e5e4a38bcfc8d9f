import { useState } from "react";
import { Avatar } from "../../core/kit/Avatar";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import type { Action } from "../../core/loading/useAction";
import { roleLabels } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { saveProfileAvatar } from "./accountRequests";
import { profileAvatarChoices } from "./profileAvatarChoices";
import { chooseTheme, currentTheme } from "./theme";
import "./AccountCard.css";

/** The user's name, avatar and display settings. */
export function AccountCard({ action }: { action: Action }) {
  const { b, refresh, toast } = useSchool();
  const { name, email, role, avatar } = b.user;
  const chosen = profileAvatarChoices.find(({ id }) => id === avatar);
  const [isDark, setDark] = useState(currentTheme() === "dark");

  const choose = (id: string) =>
    action.run(async () => {
      await saveProfileAvatar(id);
      await refresh();
      toast("Awatar zapisany.");
    });

  function changeTheme(toDark: boolean) {
    setDark(toDark);
    if (chooseTheme(toDark ? "dark" : "light")) return;
    toast("Motyw zmieniony. Przeglądarka nie pozwala zapamiętać go na tym urządzeniu.");
  }

  return (
    <section className={`card profile-account tone-${chosen?.tone ?? "violet"}`}>
      <Avatar name={name} />
      <div>
        <p className="profile-name">
          <NoTranslate>{name}</NoTranslate>
        </p>
        <p className="profile-mail">
          <StatusBadge value={roleLabels[role] ?? ""} />
          <NoTranslate>{email}</NoTranslate>
        </p>
        <label className="profile-theme">
          <input
            type="checkbox"
            checked={isDark}
            onChange={(event) => changeTheme(event.target.checked)}
          />
          Tryb ciemny
        </label>
      </div>
      <div className="profile-avatars">
        <h2>Wybierz swój awatar</h2>
        <div className="profile-choices">
          {profileAvatarChoices.map(({ id, icon, tone, label }) => (
            <button
              key={id}
              type="button"
              className={`tone-${tone}`}
              aria-pressed={id === avatar}
              disabled={action.busy}
              onClick={() => choose(id)}
            >
              <Icon name={icon} size={30} />
              {label}
            </button>
          ))}
        </div>
      </div>
    </section>
  );
}

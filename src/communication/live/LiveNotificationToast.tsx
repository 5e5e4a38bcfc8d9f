import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { TopLayer } from "../../core/kit/TopLayer";
import { plural } from "../../core/text/plural";
import type { LiveToast } from "./notificationWatch";
import "./LiveNotificationToast.css";

interface LiveNotificationToastProps {
  toast: LiveToast | undefined;
  onClose: () => void;
  onOpen: (toast: LiveToast) => void;
}

/**
 * Shows new notifications. It is always mounted, since screen readers only announce changes in an
 * element that already exists.
 */
export function LiveNotificationToast({ toast, ...actions }: LiveNotificationToastProps) {
  const card = toast && <ToastCard key={toast.id} toast={toast} {...actions} />;
  const ordinaryCard = toast?.urgent ? undefined : card;
  const urgentCard = toast?.urgent ? card : undefined;
  return (
    <TopLayer>
      <section className="live-toasts" aria-label="Nowe powiadomienia">
        <div aria-live="polite" role={ordinaryCard && "status"}>
          {ordinaryCard}
        </div>
        <div aria-live="assertive" role={urgentCard && "alert"}>
          {urgentCard}
        </div>
      </section>
    </TopLayer>
  );
}

interface ToastCardProps extends LiveNotificationToastProps {
  toast: LiveToast;
}

function ToastCard({ toast, onClose, onOpen }: ToastCardProps) {
  const { title, body, urgent, more } = toast;
  const [isHovered, setHovered] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const isPaused = isHovered || isFocused;
  const previousFocus = useRef<EventTarget>(null);
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (isPaused) return;
    const timer = setTimeout(() => close(), urgent ? 15_000 : 9000);
    return () => clearTimeout(timer);
  }, [isPaused, urgent]);

  useEffect(() => {
    const closeByKey = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      // Escape closes only the toast, not a dialog below it.
      event.preventDefault();
      event.stopPropagation();
      close();
    };
    window.addEventListener("keydown", closeByKey, true);
    return () => window.removeEventListener("keydown", closeByKey, true);
  }, []);

  useEffect(
    () => () => {
      // Returns focus to where it was before the toast.
      const isLost = document.activeElement === document.body;
      if (isLost && previousFocus.current instanceof HTMLElement) previousFocus.current.focus();
    },
    [],
  );

  return (
    <article
      className={urgent ? "live-toast urgent" : "live-toast"}
      // Keeps focus in the field where the user is typing.
      onMouseDown={(event) => event.preventDefault()}
      onPointerEnter={() => setHovered(true)}
      onPointerLeave={() => setHovered(false)}
      onFocus={({ relatedTarget }) => {
        if (!isFocused) previousFocus.current = relatedTarget;
        setFocused(true);
      }}
      onBlur={() => setFocused(false)}
    >
      <Icon name={urgent ? "AlertTriangle" : "Bell"} />
      <div>
        <b>
          {urgent && "Pilne: "}
          <span translate="no">{title}</span>
        </b>
        <p translate="no">{body}</p>
        {more > 0 && (
          <small>
            {`Oraz ${more} ${plural(
              more,
              "inne nowe powiadomienie",
              "inne nowe powiadomienia",
              "innych nowych powiadomień",
            )}`}
          </small>
        )}
      </div>
      <button
        type="button"
        className="icon-button"
        aria-label="Zamknij powiadomienie"
        onClick={onClose}
      >
        <Icon name="X" />
      </button>
      <button type="button" className="button primary" onClick={() => onOpen(toast)}>
        Otwórz
        <Icon name="ArrowUpRight" size={18} />
      </button>
    </article>
  );
}

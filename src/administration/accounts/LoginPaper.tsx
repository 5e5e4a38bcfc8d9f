import { MascotIllustration } from "../../core/kit/MascotIllustration";
import type { Bootstrap } from "../../core/school/bootstrap";
import type { PupilLoginCard } from "./schoolAccount";
import "./LoginPaper.css";

interface LoginPaperProps extends PupilLoginCard {
  /** The pupil's name. */
  name: string;
  school: Bootstrap["school"];
}

/**
 * The login card as one A4 page, visible only in print. In the drawing of a school, the QR code is
 * the door.
 */
export function LoginPaper({ name, pin, qr, school }: LoginPaperProps) {
  return (
    <article className="login-paper" aria-hidden="true">
      <header>
        <p>Karta logowania</p>
        <h1 translate="no">{name}</h1>
        <p>Otwórz kod QR z karty ucznia i wpisz swój PIN.</p>
      </header>
      <div className="login-door">
        <img src="/art/login-card.svg" alt="" />
        <img src={qr} alt="" />
        <MascotIllustration />
      </div>
      <div>
        <div className="login-digits">
          <span>PIN:</span>
          {[...pin].map((digit, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a digit may occur more than once.
            <b key={index} translate="no">
              {digit}
            </b>
          ))}
        </div>
        <p>
          {"Kod szkoły: "}
          <b translate="no">{school.code}</b>
        </p>
      </div>
      <p className="login-motto">Ucz się. Odkrywaj. Bądź sobą.</p>
      <footer>
        <p translate="no">{school.name}</p>
        <p>Przekaż kartę wyłącznie uczniowi lub jego opiekunowi. Nowy PIN zastąpił poprzedni.</p>
      </footer>
    </article>
  );
}

export function BrandLogo({ small = false }: { small?: boolean }) {
  return (
    <span className={small ? "logo small" : "logo"} translate="no">
      <img
        src="/brand/vovazezozer-icon.svg"
        width="44"
        height="44"
        alt=""
        aria-hidden="true"
        decoding="async"
      />
      <span>
        <span className="brand-family">Corvanta</span>
        <b>
          Velta<span>School</span>
        </b>
      </span>
    </span>
  );
}

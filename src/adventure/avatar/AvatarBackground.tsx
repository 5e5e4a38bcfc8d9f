import { isAvatarExtraOption } from "./avatarOptions";

/** `StudentAvatar` defines the gradients. */
export function AvatarBackground({ option }: { option: string }) {
  // `AvatarExtraLayer` draws the extra backgrounds.
  if (isAvatarExtraOption("background", option)) return null;
  switch (option) {
    case "forest":
      return (
        <>
          <rect x="0" y="0" width="200" height="200" fill="url(#bg-forest)" />
          <path
            d="M48 66L62.4 112H56.8L68 162H60L70.4 200H25.6L36 162H28L39.2 112H33.6Z"
            fill="#7cc79c"
            opacity=".55"
          />
          <path
            d="M16 44L32.56 90H26.12L39 140H29.8L41.76 200H-9.76L2.2 140H-7L5.88 90H-.56Z"
            fill="#4fae7d"
            opacity=".55"
          />
          <path
            d="M152 74L165.68 120H160.36L171 170H163.4L173.28 200H130.72L140.6 170H133L143.64 120H138.32Z"
            fill="#7cc79c"
            opacity=".55"
          />
          <path
            d="M184 48L200.56 94H194.12L207 144H197.8L209.76 200H158.24L170.2 144H161L173.88 94H167.44Z"
            fill="#4fae7d"
            opacity=".55"
          />
        </>
      );
    case "castle":
      return (
        <>
          <rect x="0" y="0" width="200" height="200" fill="url(#bg-castle)" />
          <path
            d="M8 200V58h8v8h8v-8h8v8h8v-8h8V200zM23 100h10v-12a5 5 0 0 0-10 0z"
            fill="#f0b98a"
            opacity=".55"
            fillRule="evenodd"
          />
          <path
            d="M152 200V44h8v8h8v-8h8v8h8v-8h8V200zM167 86h10v-12a5 5 0 0 0-10 0z"
            fill="#f0b98a"
            opacity=".55"
            fillRule="evenodd"
          />
        </>
      );
    case "planet":
      return (
        <>
          <rect x="0" y="0" width="200" height="200" fill="url(#bg-planet)" />
          <circle cx="24" cy="30" r="2.4" fill="#fff" opacity=".85" />
          <circle cx="170" cy="40" r="1.6" fill="#fff" opacity=".85" />
          <circle cx="150" cy="18" r="2.4" fill="#fff" opacity=".85" />
          <circle cx="40" cy="70" r="1.6" fill="#fff" opacity=".85" />
          <circle cx="180" cy="110" r="2.4" fill="#fff" opacity=".85" />
          <circle cx="16" cy="120" r="1.6" fill="#fff" opacity=".85" />
          <circle cx="160" cy="72" r="16" fill="#f2a65a" />
          <ellipse
            cx="160"
            cy="72"
            rx="27"
            ry="7"
            fill="none"
            stroke="#ffd59a"
            strokeWidth="3"
            opacity=".9"
          />
        </>
      );
    case "city":
      return (
        <>
          <rect x="0" y="0" width="200" height="200" fill="url(#bg-city)" />
          <path
            d="M4 200V87q0-3 3-3h20q3 0 3 3V200zM9 93v6h4v-6zM18 93v6h4v-6zM9 106v6h4v-6zM18 106v6h4v-6zM9 119v6h4v-6zM18 119v6h4v-6zM9 132v6h4v-6zM18 132v6h4v-6zM9 145v6h4v-6zM18 145v6h4v-6zM9 158v6h4v-6zM18 158v6h4v-6zM9 171v6h4v-6zM18 171v6h4v-6z"
            fill="#9b8ff0"
            opacity=".45"
          />
          <path
            d="M32 200V63q0-3 3-3h20q3 0 3 3V200zM37 69v6h4v-6zM46 69v6h4v-6zM37 82v6h4v-6zM46 82v6h4v-6zM37 95v6h4v-6zM46 95v6h4v-6zM37 108v6h4v-6zM46 108v6h4v-6zM37 121v6h4v-6zM46 121v6h4v-6zM37 134v6h4v-6zM46 134v6h4v-6zM37 147v6h4v-6zM46 147v6h4v-6zM37 160v6h4v-6zM46 160v6h4v-6zM37 173v6h4v-6zM46 173v6h4v-6z"
            fill="#9b8ff0"
            opacity=".45"
          />
          <path
            d="M142 200V77q0-3 3-3h20q3 0 3 3V200zM147 83v6h4v-6zM156 83v6h4v-6zM147 96v6h4v-6zM156 96v6h4v-6zM147 109v6h4v-6zM156 109v6h4v-6zM147 122v6h4v-6zM156 122v6h4v-6zM147 135v6h4v-6zM156 135v6h4v-6zM147 148v6h4v-6zM156 148v6h4v-6zM147 161v6h4v-6zM156 161v6h4v-6zM147 174v6h4v-6zM156 174v6h4v-6z"
            fill="#9b8ff0"
            opacity=".45"
          />
          <path
            d="M170 200V99q0-3 3-3h20q3 0 3 3V200zM175 105v6h4v-6zM184 105v6h4v-6zM175 118v6h4v-6zM184 118v6h4v-6zM175 131v6h4v-6zM184 131v6h4v-6zM175 144v6h4v-6zM184 144v6h4v-6zM175 157v6h4v-6zM184 157v6h4v-6zM175 170v6h4v-6zM184 170v6h4v-6z"
            fill="#9b8ff0"
            opacity=".45"
          />
          <path
            d="M158 24l12 4.8v10.8q0 9.6-12 14.4q-12-4.8-12-14.4v-10.8z"
            fill="#7b56e8"
            opacity=".7"
          />
        </>
      );
    default:
      return (
        <>
          <rect x="0" y="0" width="200" height="200" fill="url(#bg-sky)" />
          <ellipse cx="44" cy="46" rx="22" ry="9" fill="#fff" opacity=".8" />
          <ellipse cx="160" cy="34" rx="18" ry="7" fill="#fff" opacity=".7" />
        </>
      );
  }
}

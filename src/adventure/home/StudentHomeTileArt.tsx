import { useId } from "react";
import { MascotIllustration } from "../../core/kit/MascotIllustration";

export type TileArt = "ai" | "quests" | "world" | "class";

export function StudentHomeTileArt({ art }: { art: TileArt }) {
  return (
    <span className="tile-art" aria-hidden="true">
      {art === "ai" ? <MascotIllustration /> : <Picture art={art} />}
    </span>
  );
}

function Picture({ art }: { art: Exclude<TileArt, "ai"> }) {
  // Each drawing needs its own gradients: if shared ones were in a hidden drawing, the others would
  // lose them.
  const id = useId().replace(/[^A-Za-z0-9]/g, "");
  const Drawing = { quests: Trophy, world: Globe, class: Friends }[art];
  return (
    <svg viewBox="0 0 100 100" aria-hidden="true">
      <Drawing id={id} />
    </svg>
  );
}

function Trophy({ id }: { id: string }) {
  return (
    <>
      <linearGradient id={id} x2="0" y2="1">
        <stop stopColor="#ffeb9c" />
        <stop offset=".5" stopColor="#ffc94a" />
        <stop offset="1" stopColor="#f2991c" />
      </linearGradient>
      <path
        d="M27 20H17C10 20 9 27 10 32C12 43 22 50 34 50M73 20H83C90 20 91 27 90 32C88 43 78 50 66 50"
        fill="none"
        stroke="#f2a92c"
        strokeWidth="7"
        strokeLinecap="round"
      />
      <path d="M44 58H56V74H44Z" fill="#e08e16" />
      <path
        d="M25 12Q25 8 30 8H70Q75 8 75 12V34C75 52 64 63 50 63S25 52 25 34Z"
        fill={`url(#${id})`}
      />
      <path
        d="M62 8H70Q75 8 75 12V34C75 52 64 63 50 63C60 56 64 44 64 32Z"
        fill="#b9620a"
        opacity=".16"
      />
      <path d="M36 73H64Q68 73 68 77V81H32V77Q32 73 36 73Z" fill="#b9691b" />
      <path
        d="M28 81H72Q77 81 77 86V90Q77 94 73 94H27Q23 94 23 90V86Q23 81 28 81Z"
        fill="#9a5214"
      />
      <rect x="41" y="84.500" width="18" height="5.500" rx="2.700" fill="#ffe7b0" />
      <path
        d="M50 20L54 28.500L63.300 29.700L56.500 36.100L58.200 45.300L50 40.800L41.800 45.300L43.500 36.100L36.700 29.700L46 28.500Z"
        fill="#fff"
        stroke="#fff"
        strokeWidth="2"
        strokeLinejoin="round"
      />
      <path d="M32 16V26" stroke="#fff" strokeWidth="4.500" strokeLinecap="round" opacity=".8" />
    </>
  );
}

function Globe({ id }: { id: string }) {
  return (
    <>
      <radialGradient id={`${id}ocean`} cx=".34" cy=".28" r=".8">
        <stop stopColor="#9fe3ff" />
        <stop offset=".55" stopColor="#3f8cff" />
        <stop offset="1" stopColor="#2348c9" />
      </radialGradient>
      <clipPath id={`${id}ball`}>
        <circle cx="50" cy="50" r="33" />
      </clipPath>
      <g transform="rotate(-18 50 50)" fill="none">
        <path d="M4 50A46 13 0 0 1 96 50" stroke="#fff" strokeWidth="5" />
        <path d="M4 47.500A46 13 0 0 1 96 47.500" stroke="#c9d6f7" strokeWidth="1.500" />
      </g>
      <circle cx="50" cy="50" r="33" fill={`url(#${id}ocean)`} />
      <g clipPath={`url(#${id}ball)`} fill="#35b877">
        <path
          d="M22 34C28 24 42 18 50 24C54 28 46 32 48 38C50 44 40 44 38 50C36 57 26 54 22 48Z"
          fill="#4fd08a"
        />
        <path d="M60 40C68 34 84 38 86 48C86 60 76 72 68 74C60 74 64 64 58 58C53 52 54 44 60 40Z" />
        <path d="M34 68C42 64 50 70 50 78C48 84 38 84 34 80Z" />
      </g>
      <path
        d="M26 38A27 27 0 0 1 40 25"
        fill="none"
        stroke="#fff"
        strokeWidth="5"
        strokeLinecap="round"
        opacity=".75"
      />
      <g transform="rotate(-18 50 50)" fill="none">
        <path d="M4 50A46 13 0 0 0 96 50" stroke="#fff" strokeWidth="5" />
        <path d="M4 52.500A46 13 0 0 0 96 52.500" stroke="#c9d6f7" strokeWidth="1.500" />
      </g>
    </>
  );
}

/** Each gradient has a light and a dark colour. The third friend's head is white. */
const heads = { pink: ["#ffd3e0", "#ff86ab"], mint: ["#c9f7e8", "#5ccdb0"] } as const;
const jumpers = {
  rose: ["#ff7aa5", "#e5487a"],
  teal: ["#35c6b2", "#128a7c"],
  sun: ["#ffdc6e", "#f5a524"],
} as const;

function Friends({ id }: { id: string }) {
  const gradient = (part: string) => `url(#${id}${part})`;
  return (
    <>
      {Object.entries(heads).map(([name, [light, dark]]) => (
        <radialGradient key={name} id={id + name} cx=".35" cy=".25" r=".9">
          <stop stopColor={light} />
          <stop offset="1" stopColor={dark} />
        </radialGradient>
      ))}
      <radialGradient id={`${id}white`} cx=".36" cy=".22" r=".95">
        <stop stopColor="#fff" />
        <stop offset=".55" stopColor="#f7f5ff" />
        <stop offset="1" stopColor="#cfc9f2" />
      </radialGradient>
      {Object.entries(jumpers).map(([name, [light, deep]]) => (
        <linearGradient key={name} id={id + name} x2="0" y2="1">
          <stop stopColor={light} />
          <stop offset="1" stopColor={deep} />
        </linearGradient>
      ))}
      <path
        d="M3 82C3 65 13 56 26 56S49 65 49 82Q49 87 44 87H8Q3 87 3 82Z"
        fill={gradient("rose")}
      />
      <path
        d="M51 82C51 65 61 56 74 56S97 65 97 82Q97 87 92 87H56Q51 87 51 82Z"
        fill={gradient("teal")}
      />
      <circle cx="25" cy="38" r="15.500" fill={gradient("pink")} />
      <circle cx="75" cy="38" r="15.500" fill={gradient("mint")} />
      <path
        d="M21 92C21 74 33 65 50 65S79 74 79 92Q79 97 74 97H26Q21 97 21 92Z"
        fill={gradient("sun")}
      />
      <ellipse cx="50" cy="68" rx="15" ry="4" fill="#b9620a" opacity=".2" />
      <circle cx="50" cy="45" r="22" fill={gradient("white")} />
      <ellipse cx="42.500" cy="43" rx="3" ry="4.200" fill="#232a5c" />
      <ellipse cx="57.500" cy="43" rx="3" ry="4.200" fill="#232a5c" />
      <path
        d="M43.500 52Q50 58 56.500 52"
        fill="none"
        stroke="#232a5c"
        strokeWidth="3"
        strokeLinecap="round"
      />
    </>
  );
}

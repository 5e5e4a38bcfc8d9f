/**
 * Gradients from top to bottom, unless a direction is given. In their names, `-in` stands for the
 * inner part of an island's surface, and `b` for a building.
 */
const gradients: Record<string, [from: string, to: string, toward?: "across" | "diagonal"]> = {
  pin: ["#8d7bff", "#4338e0"],

  grass: ["#b5ea78", "#5dbb55"],
  "grass-in": ["#d3f59b", "#93dc6c"],
  earth: ["#c98f60", "#7c4a30"],
  pine: ["#35b98a", "#0f7259"],
  pine2: ["#7ee08f", "#23a06b"],

  sand: ["#ffe6ab", "#f4bd69"],
  "sand-in": ["#fff4d6", "#ffdd98"],
  clay: ["#e9a06a", "#a3543c"],
  wall: ["#fffaf2", "#ecd3c4"],
  roof: ["#ff9dbb", "#e5487a"],
  roof2: ["#b09aff", "#6a4cf6"],
  cover: ["#5b8cff", "#2c57d8"],

  moss: ["#8fe3d0", "#35a39a"],
  "moss-in": ["#c2f5e6", "#74d2bf"],
  crystal: ["#8fb0ff", "#3a3fb4"],
  planet: ["#ffc46b", "#f0526f", "diagonal"],
  band: ["#ffe3a6", "#ff9a7c", "across"],
  ring: ["#fff0bd", "#b49bff", "across"],

  metal: ["#eef1ff", "#aab5e4"],
  "metal-in": ["#3a4688", "#232c63"],
  steel: ["#8794d4", "#333d7e"],
  tower: ["#ffffff", "#c9ccf3", "across"],
  visor: ["#2c3a7a", "#0b1130"],

  pave: ["#e6dcff", "#ab94f2"],
  "pave-in": ["#f7f3ff", "#d3c5fc"],
  violet: ["#9a78f2", "#4a2ea6"],
  b1: ["#7fb0ff", "#3e62ea"],
  b2: ["#a98dff", "#5a35d6"],
  b3: ["#74e2f5", "#1f93cf"],
  b4: ["#f3a6e2", "#a24fd0"],
  shield: ["#63f0b4", "#0fa568"],
};

/** The gradients and filters of the picture. */
export function QuestMapDefs({ idPrefix }: { idPrefix: string }) {
  // Every id is `idPrefix`, a hyphen and a name, so a name in `gradients` must not repeat one
  // written out here, such as `sea` or `round`. A gradient starts at the top left of the shape.
  // Without a direction its end is (0, 1), straight down; `across` gives (1, 0) and `diagonal`
  // gives (1, 1). `round` is mostly transparent and goes over a shape that already has its colour,
  // as on the cliff of `QuestIsland`. Both filters have regions larger than the shape, because a
  // shadow or glow is cut off at the region's edge.
  return (
    <defs>
      <linearGradient id={`${idPrefix}-sea`} x2="0" y2="1">
        <stop className="qm-sea-top" stopColor="#e3f4ff" />
        <stop className="qm-sea-middle" offset=".55" stopColor="#bfe5ff" />
        <stop className="qm-sea-bottom" offset="1" stopColor="#9dd3f7" />
      </linearGradient>
      <radialGradient id={`${idPrefix}-glow`} cx=".5" cy=".1" r=".8">
        <stop stopColor="#fff" stopOpacity=".55" />
        <stop offset="1" stopColor="#fff" stopOpacity="0" />
      </radialGradient>
      <radialGradient id={`${idPrefix}-halo`}>
        <stop stopColor="#fff" stopOpacity=".75" />
        <stop offset=".6" stopColor="#fff" stopOpacity=".25" />
        <stop offset="1" stopColor="#fff" stopOpacity="0" />
      </radialGradient>
      <radialGradient id={`${idPrefix}-shadow`}>
        <stop stopColor="#12306b" stopOpacity=".32" />
        <stop offset="1" stopColor="#12306b" stopOpacity="0" />
      </radialGradient>
      {/* Light comes from the left, so round shapes get darker to the right. */}
      <linearGradient id={`${idPrefix}-round`}>
        <stop stopColor="#fff" stopOpacity=".1" />
        <stop offset=".22" stopColor="#fff" stopOpacity=".26" />
        <stop offset=".5" stopColor="#1c1440" stopOpacity="0" />
        <stop offset="1" stopColor="#1c1440" stopOpacity=".34" />
      </linearGradient>
      {Object.entries(gradients).map(([name, [from, to, toward]]) => (
        <linearGradient
          key={name}
          id={`${idPrefix}-${name}`}
          x2={toward ? 1 : 0}
          y2={toward === "across" ? 0 : 1}
        >
          <stop stopColor={from} />
          <stop offset="1" stopColor={to} />
        </linearGradient>
      ))}
      <filter id={`${idPrefix}-soft`} x="-30%" y="-30%" width="160%" height="170%">
        <feDropShadow dx="0" dy="8" stdDeviation="7" floodColor="#12306b" floodOpacity=".22" />
      </filter>
      <filter id={`${idPrefix}-neon`} x="-60%" y="-60%" width="220%" height="220%">
        <feGaussianBlur stdDeviation="3.2" result="blur" />
        <feMerge>
          <feMergeNode in="blur" />
          <feMergeNode in="SourceGraphic" />
        </feMerge>
      </filter>
    </defs>
  );
}

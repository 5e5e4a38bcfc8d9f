/**
 * Draws two groups of SVG shapes on the map, each around its own 0 0, and moves every group into
 * place with one transform. The transforms come from this table, which has one set for the wide
 * picture and one for the tall picture. Nothing here opens an svg element, so the result has to
 * sit inside one that uses the map's coordinates.
 */
const places = {
  wide: { whale: "translate(632 516)", boat: "translate(150 480)" },
  tall: { whale: "translate(412 1116)", boat: "translate(120 478) scale(.85)" },
} as const;

/** A whale and a paper boat in the empty parts of the sea. */
export const WhaleAndBoat = ({ tall }: { tall: boolean }) => {
  // Both keys exist in the table, so the lookup cannot miss. The tall set also shrinks the boat to
  // 85%, which makes its 92 wide ellipse about 78 wide.
  const { whale, boat } = places[tall ? "tall" : "wide"];
  // SVG paints in document order. The pale ellipse therefore comes first in each group, and the
  // body covers its middle.
  return (
    <>
      <g transform={whale}>
        <ellipse className="qm-shallows" cx="4" cy="25" rx="74" ry="9" fill="#fff" opacity=".4" />
        <path
          d="M40 6C52 2 56 -12 52 -24C60 -22 66 -18 68 -12C74 -18 82 -19 88 -16C86 -4 76 4 66 6C60 18 48 25 34 25H-34C-50 25 -58 12 -56 -1C-53 -19 -34 -28 -12 -26C14 -24 26 -8 40 6Z"
          fill="#4d8fe0"
        />
        <path
          d="M-56 3C-44 10 -8 12 14 14C24 15 30 20 34 25H-34C-48 25 -56 14 -56 3Z"
          fill="#d9ebff"
        />
        <path
          d="M-44 13C-34 16 -22 17 -12 17M-38 19C-30 21 -22 21 -14 21"
          fill="none"
          stroke="#9cc3ee"
          strokeWidth="2"
          strokeLinecap="round"
        />
        <path d="M-6 10C-2 20 8 24 16 22C14 14 6 9 -6 10Z" fill="#3a76c8" />
        <path
          d="M-44 -12C-38 -19 -28 -22 -18 -22"
          fill="none"
          stroke="#fff"
          strokeWidth="4"
          strokeLinecap="round"
          opacity=".4"
        />
        <circle cx="-33" cy="-3" r="4" fill="#14284f" />
        <circle cx="-34.5" cy="-4.5" r="1.4" fill="#fff" />
        <path
          d="M-14 -32C-14 -44 -24 -48 -30 -42M-14 -32C-14 -46 -2 -50 4 -43"
          fill="none"
          stroke="#fff"
          strokeWidth="5"
          strokeLinecap="round"
          opacity=".9"
        />
      </g>
      <g transform={boat}>
        <ellipse className="qm-shallows" cy="20" rx="46" ry="7" fill="#fff" opacity=".4" />
        <path d="M0 -34L-22 6H22Z" fill="#fff" />
        <path d="M0 -34V6H22Z" fill="#dbe6fb" />
        <path d="M-40 -6L-20 20H20L40 -6L20 4H-20Z" fill="#f4f8ff" />
        <path d="M0 4H20L40 -6L20 20H0Z" fill="#c9d8f5" />
        <path d="M-9 -6H-2M-11 0H-4" stroke="#9db4e2" strokeWidth="2" strokeLinecap="round" />
        <path
          d="M0 -34V-46L13 -41L0 -36"
          fill="#ff5d6c"
          stroke="#ff5d6c"
          strokeWidth="1.5"
          strokeLinejoin="round"
        />
      </g>
    </>
  );
};

/**
 * Albert, the pigeon who believes everything. His feet are at 0, 0, and he is about 110 units high.
 */
export function Pigeon() {
  // The fragment has no svg element of its own, so it must be rendered inside one, where the
  // parent can move or scale it. Negative y values point up: the legs end at y 0 and the crest
  // reaches -112. The beak points left to x -50 and the tail right to 58. Later shapes cover
  // earlier ones, so the order matters: the head must follow the two coloured neck bands to
  // overlap their upper edge, and the pupil and its highlight must follow the white of the eye.
  return (
    <>
      <path
        d="M-8 -8V0M-14 0H-2M12 -8V0M6 0H18"
        fill="none"
        stroke="#f0738a"
        strokeWidth="5"
        strokeLinecap="round"
      />
      <path d="M30 -34L58 -22L52 -10L22 -16Z" fill="#6f7ba6" />
      <path
        d="M-22 -52C-34 -40 -32 -8 2 -6C28 -6 42 -20 40 -34C38 -48 14 -54 4 -62Z"
        fill="#a9b5dc"
      />
      <path d="M-26 -40C-32 -24 -22 -8 0 -7C-12 -14 -18 -26 -16 -42Z" fill="#dfe6fb" />
      <path d="M4 -40C20 -44 40 -36 44 -22C34 -12 12 -14 4 -24Z" fill="#8592c4" />
      <path
        d="M16 -30L42 -24M16 -22L36 -17"
        stroke="#5f6ba0"
        strokeWidth="4"
        strokeLinecap="round"
      />
      <path d="M-26 -54C-24 -48 4 -46 12 -54L16 -46C6 -34 -22 -36 -28 -44Z" fill="#35b89a" />
      <path d="M-28 -46C-20 -38 6 -36 15 -47L17 -41C6 -30 -20 -32 -29 -39Z" fill="#8f6bf0" />
      <path
        d="M-8 -98C10 -98 20 -84 18 -68C16 -52 4 -46 -8 -46C-22 -46 -30 -56 -30 -70C-30 -86 -22 -98 -8 -98Z"
        fill="#b9c4e6"
      />
      <path d="M-30 -70L-50 -62L-28 -56Z" fill="#f5a524" />
      <path d="M-30 -63L-48 -61.5" stroke="#a85f08" strokeWidth="2.5" strokeLinecap="round" />
      <path d="M-33 -71Q-28 -78 -22 -72Q-24 -66 -32 -66Z" fill="#fff" />
      <circle cx="-10" cy="-76" r="12" fill="#fff" />
      <circle cx="-10" cy="-76" r="12" fill="none" stroke="#ff8f3d" strokeWidth="3" />
      <circle cx="-13" cy="-76" r="5.5" fill="#1b2140" />
      <circle cx="-15" cy="-78.5" r="2" fill="#fff" />
      <path d="M-2 -98Q-6 -110 6 -112Q2 -106 6 -98Z" fill="#b9c4e6" />
    </>
  );
}

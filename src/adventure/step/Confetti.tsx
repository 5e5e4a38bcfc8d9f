import "./Confetti.css";

const tones = ["blue", "violet", "mint", "orange", "pink", "sky"] as const;

/** Strips, dots and stars around the middle. */
const pieces = Array.from({ length: 30 }, (_, index) => {
  // The golden angle spreads the pieces evenly, like the seeds of a sunflower.
  const angle = index * 137.5;
  const distance = 86 + 20 * Math.sqrt(index);
  const x = Math.cos((angle * Math.PI) / 180) * distance * 1.1;
  const y = Math.sin((angle * Math.PI) / 180) * distance * 0.66;
  return { x, y, angle, tone: tones[index % tones.length], kind: index % 3 };
});

/** Confetti around a success. It doesn't move if the user prefers reduced motion. */
export function Confetti() {
  return (
    <svg className="confetti" viewBox="-230 -130 460 260" aria-hidden="true">
      {pieces.map(({ x, y, angle, tone, kind }) => (
        <g
          key={angle}
          transform={`translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle}) scale(1.4)`}
        >
          {kind === 0 && (
            <rect x="-7" y="-2.500" width="14" height="5" rx="2" fill={`var(--${tone})`} />
          )}
          {kind === 1 && <circle r="4" fill={`var(--${tone})`} />}
          {kind === 2 && (
            <path
              d="M0-8L2.300-2.500L8-2L3.700 1.800L5 7.500L0 4.500L-5 7.500L-3.700 1.800L-8-2L-2.300-2.500Z"
              fill={`var(--${tone})`}
            />
          )}
        </g>
      ))}
    </svg>
  );
}

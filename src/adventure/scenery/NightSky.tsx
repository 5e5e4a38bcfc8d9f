import "./scenery.css";

const stars = [
  [482, 22, 1.4],
  [516, 92, 1.2],
  [474, 116, 1],
  [560, 18, 1.6],
  [590, 44, 1],
  [694, 14, 1.3],
  [736, 34, 1.1],
  [858, 22, 1.3],
  [886, 66, 1.5],
  [874, 108, 1],
] as const;

/** Stars and a moon, which only the dark theme shows. */
export function NightSky() {
  return (
    <g className="night-sky">
      {stars.map(([x, y, r]) => (
        <circle key={x} cx={x} cy={y} r={r} />
      ))}
      <path d="M510 42a15 15 0 1 0 15 19a12 12 0 0 1-15-19Z" />
    </g>
  );
}

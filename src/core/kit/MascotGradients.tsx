/**
 * The gradients of the robot Velta, as `ID-ceramic`, `ID-visor` and `ID-ear`; they belong in
 * `defs`.
 */
export function MascotGradients({ id }: { id: string }) {
  return (
    <>
      <radialGradient id={`${id}-ceramic`} cx=".36" cy=".22" r=".95">
        <stop offset="0" stopColor="#fff" />
        <stop offset=".52" stopColor="#f3f3ff" />
        <stop offset=".82" stopColor="#dcdcfa" />
        <stop offset="1" stopColor="#bfc0ee" />
      </radialGradient>
      <radialGradient id={`${id}-visor`} cx=".42" cy=".18" r="1">
        <stop offset="0" stopColor="#2c3a7a" />
        <stop offset=".55" stopColor="#131b46" />
        <stop offset="1" stopColor="#090e2a" />
      </radialGradient>
      <linearGradient id={`${id}-ear`} x1="0" y1="0" x2="1" y2="1">
        <stop offset="0" stopColor="#35d6f5" />
        <stop offset=".55" stopColor="#5b7bff" />
        <stop offset="1" stopColor="#8b4dff" />
      </linearGradient>
    </>
  );
}

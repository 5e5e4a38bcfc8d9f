import { useId } from "react";
import { MascotGradients } from "./MascotGradients";

/** The robot Velta. Each drawing has its own gradient ids, so a page can show several. */
export function MascotIllustration({ className = "" }: { className?: string }) {
  const id = useId().replaceAll(":", "");
  const urlOf = (part: string) => `url(#${id}-${part})`;

  return (
    <svg
      className={`robot ${className}`.trim()}
      viewBox="0 0 300 340"
      overflow="visible"
      role="img"
      aria-label="Velta, przyjazny asystent nauki"
    >
      <defs>
        <MascotGradients id={id} />
        <filter id={`${id}-shadow`} x="-40%" y="-20%" width="180%" height="170%">
          <feDropShadow dx="0" dy="12" stdDeviation="12" floodColor="#2b3474" floodOpacity=".22" />
        </filter>
        <filter id={`${id}-glow`} x="-100%" y="-100%" width="300%" height="300%">
          <feGaussianBlur stdDeviation="6" />
        </filter>
      </defs>
      <ellipse cx="150" cy="322" rx="78" ry="10" fill="#5b6ad0" opacity=".16" />
      <g filter={urlOf("shadow")}>
        <path
          d="M98 236c-25 4-39 22-41 43-1 11 13 15 19 6 7-11 16-17 29-21Z"
          fill={urlOf("ceramic")}
        />
        <path
          d="M202 236c25 4 39 22 41 43 1 11-13 15-19 6-7-11-16-17-29-21Z"
          fill={urlOf("ceramic")}
        />
        <ellipse cx="122" cy="308" rx="25" ry="13" fill={urlOf("ceramic")} />
        <ellipse cx="178" cy="308" rx="25" ry="13" fill={urlOf("ceramic")} />
        <path
          d="M150 188c46 0 66 32 66 66 0 33-27 52-66 52s-66-19-66-52c0-34 20-66 66-66Z"
          fill={urlOf("ceramic")}
        />
        <circle cx="150" cy="250" r="25" fill="#eef0ff" />
        <circle cx="150" cy="250" r="25" fill="none" stroke="#cfd2f7" strokeWidth="2" />
        <path
          d="M139 241l11 20 11-20"
          fill="none"
          stroke={urlOf("ear")}
          strokeWidth="7"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <path d="M150 42V26" stroke="#c7c9f2" strokeWidth="7" strokeLinecap="round" />
        <circle cx="150" cy="19" r="13" fill="#4fe0fb" opacity=".55" filter={urlOf("glow")} />
        <circle cx="150" cy="19" r="9" fill={urlOf("ear")} />
        <circle cx="147" cy="16" r="2.6" fill="#fff" opacity=".9" />
        <rect x="33" y="92" width="28" height="66" rx="14" fill={urlOf("ear")} />
        <rect x="239" y="92" width="28" height="66" rx="14" fill={urlOf("ear")} />
        <path
          d="M150 38c66 0 102 34 102 86s-36 80-102 80-102-28-102-80 36-86 102-86Z"
          fill={urlOf("ceramic")}
        />
        <path
          d="M150 72c49 0 76 20 76 53s-27 52-76 52-76-19-76-52 27-53 76-53Z"
          fill={urlOf("visor")}
        />
        <path
          d="M92 111c6-15 20-23 40-26"
          fill="none"
          stroke="#fff"
          strokeWidth="6"
          strokeLinecap="round"
          opacity=".26"
        />
        <g fill="#37e4ff" filter={urlOf("glow")} opacity=".75">
          <ellipse cx="119" cy="122" rx="11" ry="17" />
          <ellipse cx="181" cy="122" rx="11" ry="17" />
        </g>
        <ellipse cx="119" cy="122" rx="9.5" ry="15.5" fill="#5cecff" />
        <ellipse cx="181" cy="122" rx="9.5" ry="15.5" fill="#5cecff" />
        <ellipse cx="116" cy="115" rx="3" ry="4.5" fill="#fff" opacity=".9" />
        <ellipse cx="178" cy="115" rx="3" ry="4.5" fill="#fff" opacity=".9" />
        <path
          className="robot-mouth"
          d="M137 150c7 7 19 7 26 0"
          fill="none"
          stroke="#5cecff"
          strokeWidth="5"
          strokeLinecap="round"
        />
      </g>
    </svg>
  );
}

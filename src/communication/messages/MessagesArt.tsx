import { MascotGradients } from "../../core/kit/MascotGradients";
import "./MessagesArt.css";

/** The robot Velta beside a speech bubble with three dots, as if someone were typing. */
export function MessagesArt() {
  return (
    <div className="messages-art">
      <svg viewBox="0 0 236 136" overflow="visible" aria-hidden="true">
        <defs>
          <MascotGradients id="art" />
          <filter id="art-shadow" x="-20%" y="-20%" width="140%" height="160%">
            <feDropShadow dx="0" dy="6" stdDeviation="6" floodColor="#2b3474" floodOpacity=".22" />
          </filter>
          <filter id="art-glow" x="-100%" y="-100%" width="300%" height="300%">
            <feGaussianBlur stdDeviation="3" />
          </filter>
        </defs>

        <path
          d="M142 44h56a25 25 0 0 1 25 25v13a25 25 0 0 1-17 23.700v13.300c0 4-4 5-6.5 2.500L186 107h-44a25 25 0 0 1-25-25V69a25 25 0 0 1 25-25Z"
          fill="url(#art-ear)"
          filter="url(#art-shadow)"
        />
        <path
          d="M150 52h44a20 20 0 0 1 18 11"
          fill="none"
          stroke="#fff"
          strokeWidth="4"
          strokeLinecap="round"
          opacity=".3"
        />
        <g fill="#fff">
          <circle cx="163" cy="76" r="6" />
          <circle cx="182" cy="76" r="6" />
          <circle cx="201" cy="76" r="6" />
        </g>

        <path d="M80 22V13" stroke="#c7c9f2" strokeWidth="4.5" strokeLinecap="round" />
        <circle cx="80" cy="9" r="6" fill="url(#art-ear)" />
        <rect x="4" y="48" width="17" height="36" rx="8.5" fill="url(#art-ear)" />
        <rect x="139" y="48" width="17" height="36" rx="8.5" fill="url(#art-ear)" />
        <path
          d="M52 19h56a40 40 0 0 1 40 40v10a40 40 0 0 1-40 40H66l-20 18c-3 2.7-7.5 1-7.5-3.500V107A40 40 0 0 1 12 69V59a40 40 0 0 1 40-40Z"
          fill="url(#art-ceramic)"
          filter="url(#art-shadow)"
        />
        <rect x="29" y="36" width="102" height="56" rx="27" fill="url(#art-visor)" />
        <path
          d="M42 56c3-8 11-11 21-12"
          fill="none"
          stroke="#fff"
          strokeWidth="4"
          strokeLinecap="round"
          opacity=".26"
        />
        <g fill="#37e4ff" filter="url(#art-glow)" opacity=".75">
          <ellipse cx="62" cy="62" rx="7" ry="10" />
          <ellipse cx="98" cy="62" rx="7" ry="10" />
        </g>
        <ellipse cx="62" cy="62" rx="6" ry="9" fill="#5cecff" />
        <ellipse cx="98" cy="62" rx="6" ry="9" fill="#5cecff" />
        <ellipse cx="60" cy="58" rx="2" ry="2.8" fill="#fff" opacity=".9" />
        <ellipse cx="96" cy="58" rx="2" ry="2.8" fill="#fff" opacity=".9" />
        <path
          d="M71 77c5 5 13 5 18 0"
          fill="none"
          stroke="#5cecff"
          strokeWidth="3.5"
          strokeLinecap="round"
        />
      </svg>
      <span>Twoja szkolna przestrzeń</span>
    </div>
  );
}

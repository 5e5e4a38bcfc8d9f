import type { ReactNode } from "react";
import "./DrawnEmoji.css";

const drawings: Record<"👋" | "🚀" | "✨", ReactNode> = {
  "👋": (
    <>
      <g fill="none" stroke="#ffc83d" strokeWidth="5.400" strokeLinecap="round">
        <path d="M14 20L8.500 10.500M18 18L13.500 6M22.500 17.500L20.500 5.500M26.500 19.500L27 9" />
        <path d="M12 25.500L5.500 19.500" strokeWidth="5.800" />
      </g>
      <path
        d="M10.500 22C12 16.500 19 13.500 25 15.500C30.500 17.500 31.500 24 28.500 29C25.500 33.500 18.500 34.500 14 31.500C10.500 29 9.500 26 10.500 22Z"
        fill="#ffc83d"
      />
      <path
        d="M29.200 21C30.200 24 29.800 27 28.500 29C25.500 33.500 18.500 34.500 14 31.500C21 32.500 27.500 29 29.200 21Z"
        fill="#e89b1c"
        opacity=".55"
      />
      <path
        d="M15.500 23.500C17 21 19.500 20 22 20.500"
        fill="none"
        stroke="#e89b1c"
        strokeWidth="1.600"
        strokeLinecap="round"
      />
      <path
        d="M31.500 5.500C33.500 7 34.500 9 34.500 11.500M1.500 26C1.800 28.500 3 30.500 5 32"
        fill="none"
        stroke="#7c9cff"
        strokeWidth="2"
        strokeLinecap="round"
      />
    </>
  ),
  "🚀": (
    <g transform="rotate(45 18 18)">
      <path d="M14 27Q18 40 22 27Z" fill="#ffb13d" />
      <path d="M16 27Q18 34 20 27Z" fill="#fff0b8" />
      <path d="M12 17L6.500 24V29L12.500 26ZM24 17L29.500 24V29L23.500 26Z" fill="#f0577a" />
      <path
        d="M18 1C24 6 25.500 13 24.500 20L22.500 27H13.500L11.500 20C10.500 13 12 6 18 1Z"
        fill="#eef2ff"
      />
      <path d="M18 1C24 6 25.500 13 24.500 20L22.500 27H19C22 18 21.500 8 18 1Z" fill="#b9c4ee" />
      <path
        d="M18 1C20.800 3.300 22.600 6 23.600 9H12.400C13.400 6 15.200 3.300 18 1Z"
        fill="#f0577a"
      />
      <circle cx="18" cy="15" r="3.800" fill="#3f8cff" stroke="#2348c9" strokeWidth="1.400" />
    </g>
  ),
  "✨": (
    <g fill="#ffc02e">
      <path d="M21 5Q22.500 16.500 33 18Q22.500 19.500 21 31Q19.500 19.500 9 18Q19.500 16.500 21 5Z" />
      <path d="M8 3Q8.700 8.300 13.500 9Q8.700 9.700 8 15Q7.300 9.700 2.500 9Q7.300 8.300 8 3Z" />
      <path d="M8 23Q8.600 27.400 12.500 28Q8.600 28.600 8 33Q7.400 28.600 3.500 28Q7.400 27.400 8 23Z" />
    </g>
  ),
};

/**
 * An emoji as an SVG drawing: it looks the same on every device, and the browser doesn't have to
 * search its fonts for it.
 */
export function DrawnEmoji({ emoji }: { emoji: keyof typeof drawings }) {
  return (
    <span className="drawn-emoji" aria-hidden="true">
      {/* Never shown: it only keeps the emoji in the `textContent` around it. */}
      <span hidden>{emoji}</span>
      <svg viewBox="0 0 36 36" aria-hidden="true">
        {drawings[emoji]}
      </svg>
    </span>
  );
}

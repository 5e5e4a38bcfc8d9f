/** The few icons of the Lucide set that the floating assistant needs, on a grid of 24 units. */
const icons = {
  chat: "M2.992 16.342a2 2 0 0 1 .094 1.167l-1.065 3.29a1 1 0 0 0 1.236 1.168l3.413-.998a2 2 0 0 1 1.099.092 10 10 0 1 0-4.777-4.719",
  close: "M18 6 6 18M6 6l12 12",
  microphone:
    "M12 19v3M19 10v2a7 7 0 0 1-14 0v-2M12 2a3 3 0 0 1 3 3v7a3 3 0 0 1-6 0V5a3 3 0 0 1 3-3z",
  send: "M10.03 15.76a3 3 0 0 0-1.8-1.8l-5.71-2.08a1 1 0 0 1 .1-1.8l17-7a1 1 0 0 1 1.3 1.3l-7 17a1 1 0 0 1-1.86-.04zM20.7 3.3 9.34 14.66",
  stop: "M8 5h8a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3z",
  speaker:
    "M11 4.702a.705.705 0 0 0-1.203-.498L6.413 7.587A1.4 1.4 0 0 1 5.416 8H3a1 1 0 0 0-1 1v6a1 1 0 0 0 1 1h2.416a1.4 1.4 0 0 1 .997.413l3.383 3.384A.705.705 0 0 0 11 19.298zM16 9a5 5 0 0 1 0 6M19.364 18.364a9 9 0 0 0 0-12.728",
  reset: "M3 12a9 9 0 1 0 9-9 9.75 9.75 0 0 0-6.74 2.74L3 8M3 3v5h5",
  thumbsUp:
    "M7 10v12M15 5.88 14 10h5.83a2 2 0 0 1 1.92 2.56l-2.33 8A2 2 0 0 1 17.5 22H4a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h2.76a2 2 0 0 0 1.79-1.11L12 2a3.13 3.13 0 0 1 3 3.88z",
  thumbsDown:
    "M17 14V2M9 18.12 10 14H4.17a2 2 0 0 1-1.92-2.56l2.33-8A2 2 0 0 1 6.5 2H20a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-2.76a2 2 0 0 0-1.79 1.11L12 22a3.13 3.13 0 0 1-3-3.88z",
};

/**
 * Only an identifier, never loaded. With plain `createElement` the browser would create unknown
 * HTML elements and draw nothing.
 */
const svgNamespace = "http://www.w3.org/2000/svg";

/**
 * Draws one of the paths above in a square of `size` pixels. The view box stays at 24 units, so
 * the default of 21 scales the drawing to 0.875. Colour and line width are not set here and have
 * to come from the style sheet.
 */
export function createIcon(name: keyof typeof icons, size = 21): SVGElement {
  const svg = document.createElementNS(svgNamespace, "svg");
  const path = document.createElementNS(svgNamespace, "path");
  path.setAttribute("d", icons[name]);
  // The button's `aria-label` already gives the name, so screen readers skip the drawing.
  for (const [attribute, value] of Object.entries({
    width: `${size}`,
    height: `${size}`,
    viewBox: "0 0 24 24",
    "aria-hidden": "true",
  })) {
    svg.setAttribute(attribute, value);
  }
  svg.append(path);
  // Each call returns a new element, because a node can stand in only one place in the document.
  return svg;
}

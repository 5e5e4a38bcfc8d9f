export const english: Record<string, string> = {
  "Odznaka {p0}: zdobyta. {p1}": "{p0} badge: earned. {p1}",
  "Odznaka {p0}: zdobyta.": "{p0} badge: earned.",
  "Odznaka {p0}: postęp {p1} z {p2}. {p3}": "{p0} badge: {p1} of {p2} done. {p3}",
  "Odznaka {p0}: postęp {p1} z {p2}.": "{p0} badge: {p1} of {p2} done.",
  "Odznaka {p0}: przed Tobą. {p1}": "{p0} badge: still to come. {p1}",
  "Odznaka {p0}: przed Tobą.": "{p0} badge: still to come.",
  "Zdobyta!": "Earned!",
};

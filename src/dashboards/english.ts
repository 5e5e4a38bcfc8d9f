export const english: Record<string, string> = {
  "Zobacz wszystkie": "See all",
};

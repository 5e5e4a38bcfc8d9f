export const english: Record<string, string> = {
  "Podaj numer telefonu (co najmniej {p0} cyfr), jeśli wybierasz kontakt telefoniczny.":
    "Enter a phone number (at least {p0} digits) if you would like us to call you.",

  // Who asks
  "Samorząd / organ prowadzący": "Local authority / governing body",
  "Ministerstwo / instytucja": "Ministry / public institution",
  Administrator: "Administrator",
  Inna: "Other",
};

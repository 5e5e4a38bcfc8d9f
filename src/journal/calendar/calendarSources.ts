const legalRegister = "https://eli.gov.pl/eli/DU";

/** The official documents with the dates of the national calendar. */
export const calendarSources = {
  ministryCalendar:
    "https://www.gov.pl/web/edukacja/ministerstwo-edukacji-narodowej-oglosilo-kalendarz-roku-szkolnego-20262027",
  schoolYearRegulation: `${legalRegister}/2017/1603/ogl`,
  daysOffAct: `${legalRegister}/1951/28/ogl`,
  christmasEveAmendment: `${legalRegister}/2024/1965/ogl`,
  teachersCharter: `${legalRegister}/1982/19/ogl`,
  examSchedule:
    "https://cke.gov.pl/images/_EGZAMIN_MATURALNY_OD_2023/komunikaty/2026_2027/20260820_E8_EM_Komunikat_o_harmonogramie_2027_fin.pdf",
} as const;

// untranslated: for developers who check a date, never shown on a screen
export const computedSources = {
  easter: `obliczone: data Wielkanocy (computus) + ustawa o dniach wolnych od pracy, ${calendarSources.daysOffAct}`,
  pentecost: `obliczone: Wielkanoc + 49 dni, ustawa o dniach wolnych od pracy, ${calendarSources.daysOffAct}`,
  corpusChristi: `obliczone: Wielkanoc + 60 dni, ustawa o dniach wolnych od pracy, ${calendarSources.daysOffAct}`,
  childrensDay: "obliczone: stała data obchodów (1 czerwca)",
};

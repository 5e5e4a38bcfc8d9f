/** Small pictures that make an account easy to recognise. */
export const profileAvatarChoices = [
  { id: "explorer", icon: "Compass", tone: "sky", label: "Odkrywca" },
  { id: "astronaut", icon: "Rocket", tone: "violet", label: "Astronauta" },
  { id: "artist", icon: "Palette", tone: "pink", label: "Artysta" },
  { id: "scientist", icon: "FlaskConical", tone: "mint", label: "Badacz" },
  { id: "guardian", icon: "Shield", tone: "orange", label: "Strażnik" },
] as const;

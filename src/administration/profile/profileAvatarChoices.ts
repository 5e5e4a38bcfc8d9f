/** The small pictures by which an account can be told apart at a glance. */
export const profileAvatarChoices = [
  { id: "explorer", icon: "Compass", label: "Odkrywca" },
  { id: "astronaut", icon: "Rocket", label: "Astronauta" },
  { id: "artist", icon: "Palette", label: "Artysta" },
  { id: "scientist", icon: "FlaskConical", label: "Badacz" },
  { id: "guardian", icon: "Shield", label: "Strażnik" },
] as const;

/** The design system's colors, for newer screens. A higher number is darker. */
export const colors = {
  BW: { 100: "#000000", 0: "#FFFFFF" },
  Gray: {
    90: "#222225",
    80: "#444447",
    75: "#616166",
    70: "#8B8B92",
    60: "#A2A2AC",
    55: "#CCCCD1",
    50: "#D9D9DC",
    40: "#E9E9EC",
    30: "#F0F0F3",
    20: "#F4F4F6",
    10: "#F9F9FB",
  },
  Neutral: {
    DeepBeige: "#F6E8D5",
    Beige: "#F7F0E6",
    DeepPeech: "#F5E0D6",
    Peech: "#FBEFE9",
    DeepHerb: "#EDE7C9",
    Herb: "#F3F0E2",
  },
  Red: { 70: "#D13333", 50: "#F43D3D", 40: "#FC4C4E", 10: "#FEF2F2" },
  Gold: { 80: "#AC8B53", 70: "#C09752", 20: "#F2EADC" },
  Blue: { 70: "#007AFF" },
} as const;

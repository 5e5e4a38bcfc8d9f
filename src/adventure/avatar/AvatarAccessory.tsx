export function AvatarAccessory({ option }: { option: string }) {
  switch (option) {
    case "scarf":
      return (
        <>
          <path
            d="M108 146L124 143C127 157 130 169 130 181Q130 184 127 184H117Q114 184 114 181C114 167 111 156 108 146Z"
            fill="#cc5245"
          />
          <path
            d="M70 132C70 126 76 125 81 128C88 132 112 132 119 128C124 125 130 126 130 132C134 146 120 156 100 156C80 156 66 146 70 132Z"
            fill="#ef6b5c"
          />
          <path
            d="M74 140C84 149 106 152 124 142M82 151C92 156 112 156 121 150"
            fill="none"
            stroke="#cc5245"
            strokeWidth="2.4"
            strokeLinecap="round"
          />
        </>
      );
    case "medal":
      return (
        <>
          <path
            d="M80 146L100 164L120 146"
            fill="none"
            stroke="#3d70ee"
            strokeWidth="5"
            strokeLinejoin="round"
          />
          <circle cx="100" cy="170" r="8" fill="#f2c14b" stroke="#d39b1c" strokeWidth="2" />
        </>
      );
    case "badge":
      return (
        <>
          <circle cx="124" cy="172" r="8" fill="#fff" />
          <path
            d="M120.5 168.5L124 175.5L127.5 168.5"
            fill="none"
            stroke="#4f46e5"
            strokeWidth="2.2"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      );
    default:
      return null;
  }
}

import { demoId, SeededRandom } from "./seeded";
import { classNames, type DemoClassName } from "./staff";

export interface DemoPupil {
  id: string;
  name: string;
  email: string;
  className: DemoClassName;
}

interface DemoFamily {
  parent: { id: string; name: string; email: string };
  children: DemoPupil[];
}

const words = (text: string) => text.split(" ");

const girls = words(
  "Zofia Hanna Maja Julia Lena Oliwia Pola Alicja Nina Iga Amelia Kalina Gaja Łucja Maria Antonina Liliana Jagoda Milena Róża Barbara Klara Matylda Wanda Helena",
);
const boys = words(
  "Antoni Jan Stanisław Franciszek Jakub Szymon Filip Mikołaj Wojciech Adam Leon Tymon Ignacy Maksymilian Aleksander Gustaw Kajetan Borys Natan Tadeusz Julian Bruno Marcel Witold Kazimierz",
);
const parents = words(
  "Agnieszka Marcin Katarzyna Monika Paweł Sylwia Grzegorz Dorota Justyna Łukasz Renata Karolina Robert Aneta Krzysztof Izabela Magdalena Artur Paulina Sebastian Michał Dariusz Hubert",
);
// Surnames with the same form for women and men, so that a family shares its surname.
const surnames = words(
  "Skowronek Borówka Kasztanek Sosenka Wrzos Promyk Strumyk Jaskółka Dąbek Malinka Wiaterek Poziomka Kamyczek Listek Bursztyn Krokus Zorza Szyszka Wróbelek Lipka Chmurka Orzeszek Rzeczka Kaczeniec Muszelka Gwiazdka Rosa Jarzębina Sójka Modrzew Pagórek Kłosek Stokrotka Żuczek Brzózka Piórko Śnieżek Dzwonek Świerszczyk Latawiec Tęcza Konwalia Mech Polanka Zięba Kropelka Jeżyk Sasanka Bocianek Dzięciołek Źródełko Leszczyna Rumianek Wydma Czyżyk Fiołek Agrest Topolka Zawilec Iskierka Pliszka Szafirek Olszynka Ważka Bławatek Maczek Głóg",
);

const [youngest, middle, oldest] = classNames;
// The first families have several children at the school, all others one.
const siblingClasses: DemoClassName[][] = [
  [middle, oldest],
  [youngest, middle],
  [youngest, middle, oldest],
  [youngest, oldest],
  [middle, oldest],
  [youngest, middle],
  [youngest, oldest],
  [middle, oldest],
  [youngest, middle],
  [youngest, oldest],
];

/**
 * The families of the demo school. The first one has the demo accounts of a parent and a pupil, who
 * are called "the demo parent" and "the demo pupil".
 */
export const demoFamilies: readonly DemoFamily[] = surnames.map((surname, index) => {
  const classes = siblingClasses[index] ?? [classNames[index % classNames.length] ?? middle];
  const first = parents[index % parents.length] ?? "";
  const parentEmail = index === 0 ? "parent" : asciiName(`${first}.${surname}`);
  return {
    parent: {
      id: demoId(`parent:${surname}`),
      name: `${first} ${surname}`,
      email: `${parentEmail}@demo.example`,
    },
    children: classes.map((className, child) => ({
      id: demoId(`pupil:${surname}:${className}`),
      name: `${firstName(surname, index + child)} ${surname}`,
      email: index + child === 0 ? "student@demo.example" : "",
      className,
    })),
  };
});

export const pupilsOf = (className: DemoClassName): DemoPupil[] =>
  demoFamilies.flatMap(({ children }) => children.filter((child) => child.className === className));

function firstName(surname: string, index: number): string {
  const names = new SeededRandom(surname).happens(0.5) === (index % 2 === 0) ? girls : boys;
  return names[(index * 7) % names.length] ?? "";
}

function asciiName(name: string): string {
  const plain = name.toLowerCase().replaceAll("ł", "l").normalize("NFD");
  return plain.replace(/\p{M}/gu, "");
}

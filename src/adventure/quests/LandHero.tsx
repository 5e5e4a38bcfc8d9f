import { QuestLandScene } from "./map/QuestLandScene";
import "./LandHero.css";

/**
 * The banner on the page about online safety. The page with all missions has a map in its place.
 */
export function LandHero({ name, description }: { name: string; description?: string }) {
  const about = description || "Ucz się chronić siebie i wspierać innych w internecie.";
  return (
    <section className="land-hero">
      <div>
        <p className="eyebrow">CYBERMIASTO</p>
        <h2>Mądre wybory w cyfrowym świecie</h2>
        <p>
          <span>{about}</span> <span>O każdej dziwnej wiadomości możesz powiedzieć dorosłemu.</span>
        </p>
      </div>
      <QuestLandScene name={name} className="land-scene" />
    </section>
  );
}

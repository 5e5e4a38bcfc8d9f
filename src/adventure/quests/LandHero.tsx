import { QuestLandScene } from "./map/QuestLandScene";
import "./LandHero.css";

/** The picture at the top of the safety page, instead of the map. */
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

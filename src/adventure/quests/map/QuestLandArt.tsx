import { ownEntry } from "../../../core/text/ownEntry";
import { Floating, type FloatingPiece, type Picture } from "./Floating";
import { AiLand } from "./lands/AiLand";
import { CyberLand } from "./lands/CyberLand";
import { ForestLand, forestPieces } from "./lands/ForestLand";
import { PlanetLand, planetPieces } from "./lands/PlanetLand";
import { WordsLand, wordsPieces } from "./lands/WordsLand";
import { paintOf } from "./paint";

export function QuestLandArt({ idPrefix, name }: { idPrefix: string; name: string }) {
  switch (name) {
    case "Las Liczb":
      return <ForestLand idPrefix={idPrefix} />;
    case "Kraina Słów":
      return <WordsLand idPrefix={idPrefix} />;
    case "Planeta Wiedzy":
      return <PlanetLand idPrefix={idPrefix} />;
    case "Strefa AI":
      return <AiLand idPrefix={idPrefix} />;
    default:
      return <CyberLand idPrefix={idPrefix} />;
  }
}

const pieces: Readonly<Record<string, readonly FloatingPiece[]>> = {
  "Las Liczb": forestPieces,
  "Kraina Słów": wordsPieces,
  "Planeta Wiedzy": planetPieces,
};

interface QuestLandPiecesProps {
  idPrefix: string;
  name: string;
  /** The picture that contains the land, with the land's own position. */
  picture: Picture;
  /** Drawn in grey, like the land. */
  locked?: boolean;
}

/**
 * The animated pieces above a land. Letters and numbers are part of the picture and are never
 * translated.
 */
export const QuestLandPieces = ({ idPrefix, name, picture, locked }: QuestLandPiecesProps) => (
  <div className="qm-pieces" translate="no">
    {(ownEntry(pieces, name) ?? []).map(({ draw, motion, ...place }) => (
      <Floating
        key={`${place.x} ${place.y}`}
        {...place}
        motion={locked ? `${motion} locked` : motion}
        picture={picture}
      >
        {draw(paintOf(idPrefix))}
      </Floating>
    ))}
  </div>
);

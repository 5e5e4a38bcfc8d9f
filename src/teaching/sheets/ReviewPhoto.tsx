import { Icon } from "../../core/kit/Icon";
import type { summarizeReview } from "./sheetReview";

interface ReviewPhotoProps {
  preview: string | undefined;
  summary: Pick<ReturnType<typeof summarizeReview>, "correct" | "wrong" | "unresolved">;
}

export function ReviewPhoto({ preview, summary }: ReviewPhotoProps) {
  const { correct, wrong, unresolved } = summary;
  return (
    <figure className="review-photo">
      {preview ? (
        <div>
          <img
            src={preview}
            alt={`Zdjęcie karty z oznaczeniami: ${correct} dobrze, ${wrong} źle, ${unresolved} do decyzji`}
          />
        </div>
      ) : (
        <p>Podgląd zdjęcia jest dostępny tylko zaraz po sprawdzeniu karty.</p>
      )}
      <figcaption>
        <span className="correct">
          <Icon name="Check" size={16} />
          dobrze
        </span>
        <span className="wrong">
          <Icon name="X" size={16} />
          źle
        </span>
        <span className="blank">
          <Icon name="Circle" size={16} />
          brak
        </span>
        <span className="uncertain">
          <Icon name="CircleHelp" size={16} />
          do decyzji
        </span>
      </figcaption>
    </figure>
  );
}

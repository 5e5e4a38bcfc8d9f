import { RateAnswer } from "../log/RateAnswer";
import { assistantProviderNotice } from "../protocol/providers";
import type { ChatTurn } from "./ChatRunner";

interface ChatTurnsProps {
  turns: readonly ChatTurn[];
  canRate: boolean;
  isRating: boolean;
  onRate: (turn: ChatTurn, rating: 1 | -1) => void;
}

const ratings = [
  [1, "Pomocna odpowiedź", "+ Pomocne"],
  [-1, "Odpowiedź do poprawy", "− Do poprawy"],
] as const;

/** The questions and the assistant's replies. */
export function ChatTurns({ turns, canRate, isRating, onRate }: ChatTurnsProps) {
  return turns.map((turn, index) => {
    const { question, reply, rating } = turn;
    const notice = assistantProviderNotice(reply.provider);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: messages are only added at the end.
      <div key={index} className="chat-exchange">
        <p className="ai-turn ai-bubble own written" translate="no">
          {question}
        </p>
        <p className="ai-turn ai-bubble written" translate="no">
          {reply.text}
        </p>
        {notice && <small className="muted">{notice}</small>}
        {canRate && reply.requestId && (
          <RateAnswer
            ratings={ratings}
            rating={rating}
            disabled={isRating}
            onRate={(value) => onRate(turn, value)}
          />
        )}
      </div>
    );
  });
}

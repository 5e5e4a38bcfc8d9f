import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { useUiText } from "../../core/translation/useUiText";
import { ReportAiAnswer } from "../report/ReportAiAnswer";
import { AnswerVoiceButton } from "./AnswerVoiceButton";
import { splitClosingQuestion } from "./splitClosingQuestion";
import type { AiChatMessage } from "./tutor";

interface TutorMessagesProps {
  conversationId: string;
  messages: readonly AiChatMessage[];
  /** The question that has no answer yet. */
  asked?: string;
  onSuggestion: (text: string) => void;
}

const suggestions = [
  "Nie rozumiem mnożenia",
  "Jak zacząć opowiadanie?",
  "Jak rozpoznać fałszywą wiadomość?",
];

export function TutorMessages(props: TutorMessagesProps) {
  const { conversationId, messages, asked, onSuggestion } = props;
  const uiText = useUiText();

  if (!messages.length && !asked) {
    return (
      <div className="tutor-start">
        <MascotIllustration />
        <h3>Od czego zaczynamy?</h3>
        <p>
          Powiedz, co sprawia Ci trudność.
          <br />
          Znajdziemy pierwszy mały krok.
        </p>
        <div>
          {suggestions.map((suggestion) => (
            <button
              key={suggestion}
              type="button"
              className="button"
              onClick={() => onSuggestion(uiText(suggestion))}
            >
              {suggestion}
            </button>
          ))}
        </div>
      </div>
    );
  }
  return (
    <>
      {messages.map(({ role, content, answerIndex }, index) =>
        role === "user" ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: messages are only added at the end.
          <Question key={index} text={content} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: messages are only added at the end.
          <div key={index} className="ai-turn tutor-turn">
            <h3>Velta · AI</h3>
            <Answer text={content} />
            {conversationId && answerIndex !== null && (
              // The key resets the buttons when another conversation opens.
              <div key={conversationId} className="tutor-tools">
                <AnswerVoiceButton conversationId={conversationId} index={answerIndex ?? index} />
                <ReportAiAnswer
                  conversationId={conversationId}
                  index={answerIndex ?? index}
                  answer={content}
                />
              </div>
            )}
          </div>
        ),
      )}
      {asked && (
        <>
          <Question text={asked} />
          <div className="ai-turn tutor-turn">
            <h3>Velta · AI</h3>
            <p className="ai-bubble">Velta przygotowuje wskazówkę…</p>
          </div>
        </>
      )}
    </>
  );
}

const Question = ({ text }: { text: string }) => (
  <div className="ai-turn tutor-turn own">
    <h3>Ty</h3>
    <p className="ai-bubble own written" translate="no">
      {text}
    </p>
  </div>
);

function Answer({ text }: { text: string }) {
  const { statement, question } = splitClosingQuestion(text);
  return (
    <div className="ai-bubble tutor-answer" translate="no">
      {statement && <p className="written">{statement}</p>}
      {question && <p className="tutor-question">{question}</p>}
    </div>
  );
}

import { flushSync } from "react-dom";
import { unsentWork } from "../api/unsentWork";
import type { Operation } from "../loading/useWrite";
import { fieldValue, fillField, isKept } from "./fieldValue";

export interface Keeping {
  /**
   * The name under which the content waits in the tab's memory until the school has it, so that a
   * sign-in that ends or a lost answer takes nothing away. It tells this form, and what it is about,
   * from every other.
   */
  keepAs: string;
  /** Leaving needs no question, since the content is there again when the form opens again. */
  waits?: boolean;
  /** Whether the school has the body of a write whose answer was lost. */
  hasArrived?: (body: object) => boolean;
  /** The school has what was sent before the form was left and opened again. */
  onArrived?: () => void;
}

interface Content {
  /** By name, what the user has changed. */
  fields: Map<string, string>;
  /** By name, all that the last write was sent with. */
  sent: Map<string, string>;
  operation?: Operation;
  /** The write under way: it outlives the form that sent it. */
  outcome?: Promise<unknown>;
}

export type KeptInput = ReturnType<typeof openInput>;

const kept = unsentWork<Content>();

/** Whether anything waits under the name of a form. */
export const hasKeptInput = (userId: string, keepAs: string) =>
  kept.read(userId, keepAs) !== undefined;

/** Whether any form, open or not, holds what the school does not have. */
export const hasWaitingInput = (userId: string) => !kept.isEmpty(userId);

/** Fills in a form that is not open yet, in place of what was left in its fields of these names. */
export function leaveInForm(userId: string, keepAs: string, fields: Record<string, string>): void {
  const found = kept.read(userId, keepAs)?.fields ?? [];
  const filled = new Map([...found, ...Object.entries(fields)]);
  kept.keep(userId, keepAs, { fields: filled, sent: new Map() });
}

/** What a user types into one form, from its opening on; it starts with what was left there. */
export function openInput(userId: string, { keepAs, hasArrived }: Keeping) {
  const found = kept.read(userId, keepAs);
  const isOver = found?.operation?.unknown && hasArrived?.(found.operation.body);
  if (isOver) kept.drop(userId, keepAs);
  const content: Content = (!isOver && found) || { fields: new Map(), sent: new Map() };
  // Only a write that may have arrived shows all that it sent: in any other form this would undo
  // what others have changed since.
  const mayHaveArrived = content.operation?.unknown || content.outcome;
  const left = new Map(mayHaveArrived ? content.sent : content.fields);
  /** What fields held before the user came. */
  const starts = new Map<string, string>();
  // A list that is kept whole holds its own parts, which may stand in other places by now.
  const lists = [...left.keys()].map((name) => `${name}.`);
  const missing = new Map(
    [...left].filter(([name]) => !lists.some((list) => name.startsWith(list))),
  );

  function change(name: string, value: string): void {
    missing.delete(name);
    content.fields.set(name, value);
    kept.keep(userId, keepAs, content);
  }

  return {
    /** As it was left at the last opening. */
    operation: () => content.operation,
    outcome: content.outcome,
    value: (name: string) => left.get(name),
    isChanged: () => [...content.fields].some(([name, value]) => starts.get(name) !== value),
    change,
    /** To be called before the user changes the field. */
    touch(form: HTMLFormElement, name: string) {
      const value = fieldValue(form, name);
      if (value !== undefined && !starts.has(name)) starts.set(name, value);
    },
    /** To be called before a write is sent. */
    send(form: HTMLFormElement) {
      content.sent = new Map(content.fields);
      for (const field of form.elements) {
        const name = isKept(field) ? field.name : "";
        const value = fieldValue(form, name);
        if (name && value !== undefined) content.sent.set(name, value);
      }
    },
    /** Fills in what was left; fields that wait for choices or for another field follow later. */
    fill(form: HTMLFormElement) {
      for (const [name, value] of missing) {
        this.touch(form, name);
        // What one field changes on the screen must be there before the next is filled in.
        flushSync(() => fillField(form, name, value));
        if (fieldValue(form, name) === value) missing.delete(name);
      }
    },
    /** The form closes: what is as it was before waits for nobody. */
    close() {
      const mayRepeat = content.operation?.unknown || content.outcome;
      if (!mayRepeat && !this.isChanged()) this.drop();
    },
    /** The school has it, or the user has left it behind. */
    drop() {
      content.fields.clear();
      content.sent.clear();
      content.operation = undefined;
      content.outcome = undefined;
      starts.clear();
      missing.clear();
      // Other content may have taken this one's place while it was on its way.
      if (kept.read(userId, keepAs) === content) kept.drop(userId, keepAs);
    },
    /** A write that is under way, or that may have to be repeated, belongs to the content. */
    keepOperation(operation: Operation | undefined, outcome?: Promise<unknown>) {
      content.operation = operation;
      content.outcome = outcome;
      if (operation || outcome) kept.keep(userId, keepAs, content);
    },
  };
}

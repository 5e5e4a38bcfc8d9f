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
}

interface Content {
  /** By name, what the user has changed. */
  fields: Map<string, string>;
  operation?: Operation;
}

export type KeptInput = ReturnType<typeof openInput>;

const kept = unsentWork<Content>();

/** What a user types into one form, from its opening on; it starts with what was left there. */
export function openInput(userId: string, { keepAs, hasArrived }: Keeping) {
  const found = kept.read(userId, keepAs);
  const isOver = found?.operation?.unknown && hasArrived?.(found.operation.body);
  if (isOver) kept.drop(userId, keepAs);
  const content: Content = (!isOver && found) || { fields: new Map() };
  /** What fields held before the user came. */
  const starts = new Map<string, string>();
  const missing = new Map(content.fields);

  function change(name: string, value: string): void {
    missing.delete(name);
    content.fields.set(name, value);
    kept.keep(userId, keepAs, content);
  }

  return {
    operation: content.operation,
    value: (name: string) => content.fields.get(name),
    isChanged: () => [...content.fields].some(([name, value]) => starts.get(name) !== value),
    change,
    /** To be called before the user changes the field. */
    touch(form: HTMLFormElement, name: string) {
      const value = fieldValue(form, name);
      if (value !== undefined && !starts.has(name)) starts.set(name, value);
    },
    changeAll(form: HTMLFormElement) {
      for (const field of form.elements) {
        const name = isKept(field) ? field.name : "";
        const value = fieldValue(form, name);
        if (!name || value === undefined) continue;
        this.touch(form, name);
        change(name, value);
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
    /** The school has it, or the user has left it behind. */
    drop() {
      content.fields.clear();
      content.operation = undefined;
      starts.clear();
      missing.clear();
      kept.drop(userId, keepAs);
    },
    /** A write that may have to be repeated belongs to the content. */
    keepOperation(operation: Operation | undefined) {
      content.operation = operation;
      if (operation) kept.keep(userId, keepAs, content);
    },
  };
}

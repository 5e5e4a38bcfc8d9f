import { EmptyState } from "../kit/EmptyState";

export function AppNotFound() {
  return <EmptyState title="Nie znaleziono widoku" text="Wybierz moduł z menu szkoły." />;
}

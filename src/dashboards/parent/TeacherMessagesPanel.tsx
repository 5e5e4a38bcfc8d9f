import { Link } from "react-router";
import { Avatar } from "../../core/kit/Avatar";
import { roleLabels } from "../../core/school/roles";
import { ownEntry } from "../../core/text/ownEntry";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { calendarDateLabel } from "./calendarLabels";
import type { ChildDashboard } from "./parentDashboard";
import "./ParentEntry.css";

export function TeacherMessagesPanel({ messages }: Pick<ChildDashboard, "messages">) {
  const { unread, threads } = messages;
  return (
    <DashboardPanel
      className="card"
      title="Wiadomości od nauczycieli"
      beside={
        unread > 0 && (
          <span className="count" role="img" aria-label={`${unread} nieprzeczytanych`}>
            {unread}
          </span>
        )
      }
    >
      {threads.length ? (
        <ul>
          {threads.map(({ threadId, from, role, subject, count, at }) => (
            <li key={threadId}>
              <Link
                className="parent-entry"
                to={`/app/messages?thread=${encodeURIComponent(threadId)}`}
              >
                <Avatar name={from} initials />
                <div>
                  <span>
                    <b translate="no">{from}</b>
                    {" · "}
                    <span>{ownEntry(roleLabels, role) ?? role}</span>
                  </span>
                  <small translate="no">{count > 1 ? `${subject} (${count})` : subject}</small>
                </div>
                <time dateTime={at}>
                  {calendarDateLabel(at, { day: "numeric", month: "short" })}
                </time>
              </Link>
            </li>
          ))}
        </ul>
      ) : (
        <p className="lead">Brak nieprzeczytanych wiadomości ze szkoły.</p>
      )}
    </DashboardPanel>
  );
}

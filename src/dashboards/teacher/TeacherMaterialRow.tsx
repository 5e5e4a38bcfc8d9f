import { Link } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { Icon } from "../../core/kit/Icon";
import { IconChip, type Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { ownEntry } from "../../core/text/ownEntry";
import { ClassLabel } from "./ClassLabel";
import type { TeacherMaterial } from "./teacherDashboard";
import { relativeStampLabel } from "./timeLabels";
import { useDownload } from "./useDownload";

const materialTypeIcons: Record<TeacherMaterial["type"], { icon: IconName; tone: Tone }> = {
  Scenariusz: { icon: "FileText", tone: "blue" },
  "Karta pracy": { icon: "NotebookPen", tone: "mint" },
  Quiz: { icon: "CircleHelp", tone: "violet" },
  Prezentacja: { icon: "Presentation", tone: "orange" },
  Sprawdzian: { icon: "FileCheck2", tone: "pink" },
  Kartkówka: { icon: "FileCheck", tone: "sky" },
  "Praca domowa": { icon: "ClipboardList", tone: "blue" },
  Fiszki: { icon: "Layers", tone: "violet" },
  Ćwiczenie: { icon: "PencilRuler", tone: "mint" },
  Historia: { icon: "BookOpen", tone: "orange" },
};

interface TeacherMaterialRowProps {
  material: TeacherMaterial;
  today: string;
}

/** A table row. On narrow screens, one line below the title has all other details. */
export function TeacherMaterialRow({ material, today }: TeacherMaterialRowProps) {
  const { id, type, title, subject, aiGenerated, className, createdAt, status } = material;
  const { icon, tone } = ownEntry(materialTypeIcons, type) ?? { icon: "FileText", tone: "blue" };
  const typeLabel = type === "Scenariusz" ? "Scenariusz lekcji" : type;
  const createdLabel = relativeStampLabel(createdAt, today);
  const address = `/app/materials?open=${encodeURIComponent(id)}`;

  return (
    <tr>
      <td className="material-type">
        <div>
          <IconChip name={icon} tone={tone} size={20} />
          <span>{typeLabel}</span>
        </div>
      </td>
      <td className="material-title">
        <Link to={address} translate="no">
          {title}
        </Link>
        <small className="material-subject">
          <span className="material-type-prefix">{typeLabel} · </span>
          {subject}
          {aiGenerated && " · z pomocą AI"}
        </small>
        <small className="material-details">
          {typeLabel}
          {className && (
            <>
              {" • "}
              <ClassLabel name={className} />
            </>
          )}
          {" • "}
          {createdLabel}
        </small>
      </td>
      <td className="material-class">
        {className ? (
          <span className="badge" title={className} translate="no">
            {className}
          </span>
        ) : (
          "—"
        )}
      </td>
      <td className="material-date">{createdLabel}</td>
      <td className="material-status">
        <StatusBadge value={status} />
      </td>
      <td className="material-actions">
        <Link className="button text" to={address}>
          Otwórz
        </Link>
        <PdfButton id={id} title={title} />
      </td>
    </tr>
  );
}

function PdfButton({ id, title }: Pick<TeacherMaterial, "id" | "title">) {
  const { busy, download } = useDownload({
    path: apiPath`/export/record/${id}.pdf`,
    fileName: "VovazEzozer-material.pdf",
    failed: "Nie udało się pobrać PDF.",
  });
  return (
    <button
      type="button"
      className="icon-button"
      aria-label={`Pobierz PDF: ${title}`}
      disabled={busy}
      onClick={download}
    >
      <Icon name="Download" size={18} />
    </button>
  );
}

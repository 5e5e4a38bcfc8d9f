import { Link } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { TeacherMaterialRow } from "./TeacherMaterialRow";
import type { TeacherMaterial } from "./teacherDashboard";
import "./RecentMaterials.css";

interface RecentMaterialsProps {
  materials: readonly TeacherMaterial[];
  today: string;
}

export function RecentMaterials({ materials, today }: RecentMaterialsProps) {
  return (
    <DashboardPanel
      className="card recent-materials on-tab-start on-tab-materialy"
      title="Ostatnio przygotowane materiały"
      to="/app/materials"
    >
      {materials.length ? (
        <table>
          <thead>
            <tr>
              <th scope="col">Typ</th>
              <th scope="col">Tytuł</th>
              <th scope="col">Klasa</th>
              <th scope="col">Data</th>
              <th scope="col">Status</th>
              <th scope="col">
                <span className="visually-hidden">Akcje</span>
              </th>
            </tr>
          </thead>
          <tbody>
            {materials.map((material) => (
              <TeacherMaterialRow key={material.id} material={material} today={today} />
            ))}
          </tbody>
        </table>
      ) : (
        <EmptyState
          icon="FilePlus2"
          title="Nie masz jeszcze własnych materiałów"
          text="Przygotuj scenariusz w Pracowni lekcji, z pomocą AI albo wybierz gotowy zestaw."
        >
          <Link className="button" to="/app/lab">
            <Icon name="PencilRuler" size={18} />
            Pracownia lekcji
          </Link>
          <Link className="button" to="/app/questionbank">
            <Icon name="BookOpen" size={18} />
            Gotowe zestawy
          </Link>
        </EmptyState>
      )}
    </DashboardPanel>
  );
}

export function PlannerIntro() {
  return (
    <section className="plan-intro">
      <div>
        <p className="eyebrow">DOBRZE ZAPLANOWANY DZIEŃ</p>
        <h2>Więcej przestrzeni na naukę.</h2>
        <p>Zastępstwa i odwołania od razu uwzględnione w planie Twojej klasy.</p>
      </div>
      <img
        src="/art/planner-orbit.svg"
        width="112"
        height="74"
        alt="Ilustracja uporządkowanego planu z kolorowymi kartami zajęć"
      />
    </section>
  );
}

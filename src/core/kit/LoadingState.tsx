export function LoadingState() {
  return (
    <div className="loading" role="status">
      <span className="spinner" />
      Wczytuję Twoją szkołę…
    </div>
  );
}

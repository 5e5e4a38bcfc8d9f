interface OutsideLinkProps {
  to: string;
  /** The text came with the content and stays as it is in every language. */
  plain?: boolean;
  children: string;
}

/** An address that came with the content: anything but a web page stays plain text. */
export function OutsideLink({ to, plain, children }: OutsideLinkProps) {
  const translate = plain ? "no" : undefined;
  if (!/^https?:\/\//i.test(to)) return <span translate={translate}>{children}</span>;
  return (
    <a href={to} target="_blank" rel="noopener noreferrer" translate={translate}>
      {children}
    </a>
  );
}

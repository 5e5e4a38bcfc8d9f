interface ExternalLinkProps {
  to: string;
  /** The text is part of the content and must not be translated. */
  untranslated?: boolean;
  children: string;
}

/** A link from the content. If its address is not a web page, only the text is shown. */
export function ExternalLink({ to, untranslated, children }: ExternalLinkProps) {
  const translate = untranslated ? "no" : undefined;
  if (!/^https?:\/\//i.test(to)) return <span translate={translate}>{children}</span>;
  return (
    <a href={to} target="_blank" rel="noopener noreferrer" translate={translate}>
      {children}
    </a>
  );
}

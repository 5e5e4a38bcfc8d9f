const words = (list: string): ReadonlySet<string> => new Set(list.split(" "));

// untranslated: the assistant's responses are read aloud in Polish.
/** A sentence never ends after one of these. */
export const innerAbbreviations = words(
  "np tzn tj godz ul al pl os nr tel dr prof inż mgr lic hab doc ks św ok wg tzw zob por poz str " +
    "rys ryc tab red płk kpt gen mjr ppor sierż im ww ang łac niem fr pn wt śr czw sob niedz ur zm " +
    "woj pow gm bud lok art ust pkt lit rozdz cz ss tom t s k ew m.in maks max sp dz.u bp abp kard " +
    "śp ob adw radc oprac tłum ds ws pt hr fax kom insp nadkom",
);

// untranslated: as above.
/** A sentence may end after one of these. */
export const finalAbbreviations = words(
  "itd itp etc r w tys mln mld zł gr szt jw cdn cd min n.e p.n.e j.w",
);

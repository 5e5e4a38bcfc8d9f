# Runs a browser's process for pages in Polish: date fields show their days in its language, not in the
# page's. The browser as a whole ignores the same wish, since it has no Polish texts of its own.
exec "$@" --lang=pl

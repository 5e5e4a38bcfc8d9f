# Starts a browser's page in Polish, where the browser itself has only its English:
# date fields show their days in its language, not in the page's.
exec "$@" --lang=pl

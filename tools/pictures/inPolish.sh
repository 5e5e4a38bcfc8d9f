# Starts the browser process that renders pages in Polish, as date fields use its language and not the
# page's. The same option for the whole browser has no effect without the browser's own Polish texts.
exec "$@" --lang=pl

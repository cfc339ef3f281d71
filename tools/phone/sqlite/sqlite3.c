/* Stands where an app has SQLite's own source. */
#include <sqlite3.h>

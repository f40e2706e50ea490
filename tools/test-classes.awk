# Prints each class in the given test sources that has a test whose full name contains one of `words`, capitals aside.
# `./test` learns from it which projects to build, and how many processes they are worth.
BEGIN { count = split(tolower(words), wanted, " ") }
/^namespace / { space = $2; sub(/;/, "", space) }
/^[a-z][a-z ]*class / { class = $0; sub(/^[a-z ]*class /, "", class); sub(/[^A-Za-z0-9_].*/, "", class) }
/^ *\[(Fact|Theory)/ { isTest = 1 }
isTest && match($0, /(void|Task) [A-Za-z0-9_]+[(<]/) {
  isTest = 0
  method = substr($0, RSTART + 5, RLENGTH - 6)
  found = count == 0
  for (i = 1; i <= count; i++)
    found = found || index(tolower(space "." class "." method), wanted[i])
  if (found && !told[space "." class]++)
    print space "." class
}

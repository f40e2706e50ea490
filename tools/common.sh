# What the commands beside this folder share. Source it; it changes to the project's folder.
set -euo pipefail
caller=$PWD
cd "$(dirname "${BASH_SOURCE[0]}")/.."
command -v dotnet >/dev/null || { echo "Please install the .NET SDK 10 first: https://dotnet.microsoft.com/download" >&2; exit 1; }
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_SKIP_FIRST_TIME_EXPERIENCE=1 MSBUILDDISABLENODEREUSE=1
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 # the SDK then needs no language data either

# usage ARGUMENT...: answers --help with the comment at the head of the command, or with $help, and refuses options that it doesn't name.
usage() {
  local help=${help:-$(awk 'NR > 1 && !/^#/ { exit } NR > 1 { print substr($0, 3) }' "$(basename "$0")")} word
  [[ " $* " != *" --help "* ]] || { echo "$help"; exit; }
  for word in "$@"; do
    [[ $word != -?* ]] || grep -qw -e "$word" <<<"$help" || refuse "There is no option $word."
  done
}

# refuse WHY: ends a command that was given something wrong.
refuse() {
  echo "$1 ./$(basename "$0") --help tells more." >&2
  exit 2
}

# Chinese text: Noto for reading, UKai for brush titles. Players' names and messages hold emoji.
fonts="fonts-noto-cjk fonts-arphic-ukai fonts-noto-color-emoji"
# What the window looks for when it opens: graphics, the two window systems, sound, the input method. A | stands between names
# that the same package has in different releases.
window="libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 libxfixes3 libxrandr2 libxss1 libxkbcommon0
  libwayland-client0 libwayland-cursor0 libwayland-egl1 libdecor-0-0 libpulse0 libasound2t64|libasound2 libdbus-1-3"

# need PACKAGE...: installs what this machine lacks. Only Debian and its relatives are known; others go on as they are.
need() {
  command -v apt-get >/dev/null || return 0
  local installed missing=() package
  installed=" $(dpkg-query -W -f '${db:Status-Abbrev}${Package}\n' 2>/dev/null | sed -n 's/^ii //p' | tr '\n' ' ')"
  for package in "$@"; do
    [[ $installed =~ \ (${package})\  ]] || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] && return

  # Each list is tried once: not everybody may install packages, and not every release has all of them.
  local names="${missing[*]}" tried=artifacts/packages-tried root=env
  if grep -qsxF "$names" "$tried"; then
    names=$(offered "${missing[@]}")
    names="apt ${names:+install }${names:-update}" # without the system's lists of packages, those come first
    [ "$(id -u)" -eq 0 ] || { command -v sudo >/dev/null && names="sudo $names" || names="su - -c '$names'"; }
    printf 'Going on without some packages. This brings them:\n  %s\n' "$names" >&2
    return
  fi

  [ "$(id -u)" -eq 0 ] || root=sudo
  if command -v $root >/dev/null && echo "This machine lacks some packages; installing ${names//|/ or }" >&2 && $root true; then
    local apt=($root env DEBIAN_FRONTEND=noninteractive apt-get -qq -o DPkg::Lock::Timeout=600)
    "${apt[@]}" update </dev/null >&2 || true
    "${apt[@]}" install -y --no-install-recommends $(offered "${missing[@]}") </dev/null >/dev/null || true
  fi
  mkdir -p artifacts
  echo "$names" >>"$tried"
  need "$@"
}

# offered PACKAGE...: those that this release has, under the names that they have in it, on one line.
offered() {
  local package name names=()
  for package in "$@"; do
    for name in ${package//|/ }; do
      [[ $(LC_ALL=C apt-cache policy "$name") == *"Candidate: "[0-9]* ]] && names+=("$name") && break
    done
  done
  echo "${names[*]}"
}

# on_screen COMMAND...: runs it where windows can open: on a virtual screen if there is no other.
on_screen() {
  need $fonts $window
  if [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || [ "$(uname)" != Linux ]; then
    "$@"
  else
    need xvfb xauth
    XDG_RUNTIME_DIR=${XDG_RUNTIME_DIR:-/tmp} xvfb-run -a -s "-screen 0 1920x1080x24" "$@"
  fi
}

# build PROJECT...: builds what changed in these projects (folders, or Game.slnx) and says nothing, unless something is wrong.
build() {
  local name projects="" project
  for project in "$@"; do
    [ -d "$project" ] && project=$(echo "${project%/}"/*.csproj)
    projects+="$PWD/$project|"
  done
  name=$(basename -a "$@" | paste -sd +)
  changed "$name" && watched="" changed Game.slnx || return 0

  if watched="" changed packages '(' -name '*.csproj' -o -name 'Directory.*' -o -name Game.slnx ')' || [ ! -e src/Game/obj/project.assets.json ]; then
    make packages restore Game.slnx
  fi
  # One process: the compiler uses all cores anyway, and every further one takes seconds to start.
  make "$name" msbuild tools/projects.proj -m:1 -p:Configuration=Release "-p:Projects=$projects"
}

# publish PROJECT FOLDER: the same with machine code made ahead, which halves what the player waits for the window.
publish() {
  changed "$(basename "$2")" || return 0
  [ ! -e "artifacts/made/$(basename "$2")" ] || echo "Building what has changed." >&2
  make "$(basename "$2")" publish "$1" -c Release -o "$2" --use-current-runtime --self-contained false -p:PublishReadyToRun=true
}

# start PROGRAM [ARGUMENT...]: becomes this program, in the folder from which the command was given: paths in its arguments count from there.
start() {
  local program="$PWD/$1"
  cd "$caller"
  exec dotnet "$program" "${@:2}"
}

# What programs are made of. Nothing else in this folder counts as a change: saved games, notes, what was built.
sources="src content tools tests benchmarks $(echo Directory.*) Game.slnx global.json"

# find_sources FOLDERS TEST...: runs `find` on the sources in these folders.
find_sources() { find $1 \( -name bin -o -name obj \) -prune -o -type f "${@:2}"; }

# changed NAME [TEST...]: whether a source has gone since NAME was made, or one has changed or come that passes these tests of `find`
# and lies in the folders in `watched`, if that is set.
changed() {
  local made="artifacts/made/$1"
  [ ! -e "$made" ] || [ -n "$(find_sources "${watched:-$sources}" -cnewer "$made" "${@:2}" -print -quit)" ] ||
    ! tr '\n' '\0' <"$made" | xargs -0 ls -d >/dev/null 2>&1
}

# make NAME ARGUMENT...: runs dotnet with the arguments, and notes under that name when it began and what sources there were.
make() {
  local made="artifacts/made/$1" alone=""
  mkdir -p artifacts/made
  if [ ! -e "$made" ] && [ -z "${told:-}" ]; then
    ls artifacts/made | grep -qvx packages && echo "Building what has changed." >&2 || echo "Building; the first time may take a few minutes." >&2
  fi
  told=true
  # Two builds at once would write the same files. Without -o, the compiler that stays in memory would keep the lock.
  if command -v flock >/dev/null; then
    alone="flock -o artifacts/lock"
    flock -n artifacts/lock true || echo "Another build is running here; this one waits for it." >&2
  fi
  work=$(mktemp -d) # not local: the trap needs it after the function
  trap 'rm -rf "$work"' EXIT
  find_sources "$sources" -print >"$work/sources"
  # The compiler stays in memory between builds. Started with these settings, it needs a third less processor time.
  if ! SharedCompilationId="tallowmere-$UID" DOTNET_gcServer=0 DOTNET_gcConcurrent=0 DOTNET_GCgen0size=0x10000000 DOTNET_TieredPGO=0 \
    $alone dotnet "${@:2}" -v:q </dev/null >"$work/log" 2>&1; then
    grep -E "error|warning" "$work/log" | sed -E "s| \[[^]]*proj\]$||; s|$PWD/||" | sort -u >&2 || cat "$work/log" >&2
    return 1
  fi
  mv "$work/sources" "$made"
  rm -rf "$work"
}

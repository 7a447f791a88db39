# What play, test and look need of the machine. Source it from the folder of the repository.

say() { printf '%s\n' "$*" >&2; }

# installs PACKAGE... : with apt when we may, else tells what to do and fails
installs() {
    local run=()
    if [ "$(id -u)" != 0 ]; then run=(sudo -n); fi
    if command -v apt-get >/dev/null && { [ ${#run[@]} = 0 ] || sudo -n true 2>/dev/null; }; then
        say "Installing $* ..."
        if "${run[@]}" apt-get install -y --no-install-recommends "$@" >/dev/null 2>&1 ||
            { "${run[@]}" apt-get update >/dev/null 2>&1 && "${run[@]}" apt-get install -y --no-install-recommends "$@" >/dev/null; }; then
            return 0
        fi
    fi
    say "Something is missing. Please install it and try again:"
    say "    sudo apt-get install $*"
    return 1
}

# Not grep -q: it would end the list early, which counts as a failure of the whole line.
# newest PATTERN OTHERWISE : the newest package whose name fits
newest() {
    local name
    name=$(apt-cache pkgnames 2>/dev/null | grep -E "$1" | sort -V | tail -1 || true)
    echo "${name:-$2}"
}

has_library() { { ldconfig -p 2>/dev/null || /sbin/ldconfig -p; } | grep "$1" >/dev/null; }

need_dotnet() {
    if ! command -v dotnet >/dev/null && [ -x "$HOME/.dotnet/dotnet" ]; then PATH="$HOME/.dotnet:$PATH"; fi
    if ! command -v dotnet >/dev/null; then
        say "The game needs the .NET SDK, version 10. Please install it and try again."
        return 1
    fi
    export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SKIP_FIRST_TIME_EXPERIENCE=1
    [ "$(uname)" = Linux ] || return 0
    # Without language data .NET does not start at all, without certificates it finds no packages.
    if ! has_library libicuuc; then
        installs "$(newest '^libicu[0-9]+$' libicu-dev)" || export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
    fi
    if ! has_library libssl.so || [ ! -e /etc/ssl/certs/ca-certificates.crt ]; then
        installs ca-certificates "$(newest '^libssl[0-9.]+(t64)?$' libssl-dev)" || true
    fi
}

has_display() { [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}" ]; }

need_window_libraries() {
    [ "$(uname)" = Linux ] || return 0
    has_library libGL.so.1 && has_library libX11.so.6 && return 0
    installs libgl1 libgl1-mesa-dri libx11-6 libxrandr2 libxcursor1 libxi6
}

# at_end COMMAND : runs it when this script ends, however that comes about
at_end() {
    endings="${endings:-}$1; "
    trap "$endings" EXIT
}

# use_own_temporary_folder : whatever programs leave there, even when they are broken off, goes with this script. Not for
# builds: their servers live on.
use_own_temporary_folder() {
    TMPDIR=$(mktemp -d)
    export TMPDIR
    at_end 'rm -rf "$TMPDIR"'
}

# Opens a screen that nobody sees; it goes with this script.
use_virtual_screen() {
    command -v Xvfb >/dev/null || installs xvfb || return 1
    need_window_libraries || return 1
    local number
    # Without -noreset the screen begins anew whenever its last window has closed, and refuses the next one meanwhile.
    exec {number}< <(exec Xvfb -displayfd 1 -screen 0 2560x1440x24 -nolisten tcp -noreset 2>/dev/null)
    virtual_screen=$!
    at_end 'kill "$virtual_screen" 2>/dev/null || true'
    local display
    if ! read -r -t 20 display <&"$number"; then
        say "The virtual screen did not start."
        return 1
    fi
    export DISPLAY=":$display"
}

# build PROJECT CONFIGURATION [OPTION...]
# Not with "dotnet build", which leaves two empty folders in the temporary directory each time.
build() {
    local log project=$1 configuration=$2 root
    shift 2
    root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
    if ! mkdir -p "$root/artifacts" 2>/dev/null || [ ! -w "$root/artifacts" ]; then
        say "Nothing can be written into $root. Please copy the game into a folder of your own."
        return 1
    fi
    log=$(mktemp)
    if ! dotnet msbuild "$project" -restore -p:Configuration="$configuration" -v:q -nologo "$@" >"$log" 2>&1; then
        if grep -qE 'NU1301|NU1101|NU1102' "$log"; then
            rm -f "$log"
            say "The game is built from packages that must be fetched once. Please connect to the internet and try again."
            return 1
        fi
        grep -E 'error' "$log" | sort -u | head -40 >&2 || true
        [ -s "$log" ] && ! grep -q error "$log" && tail -20 "$log" >&2
        rm -f "$log"
        say "The build failed."
        return 1
    fi
    rm -f "$log"
}

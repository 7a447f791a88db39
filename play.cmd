@echo off
rem Starts the game on Windows, after building what has changed. Elsewhere "play" does it.
cd /d "%~dp0"
set DOTNET_CLI_TELEMETRY_OPTOUT=1
set DOTNET_NOLOGO=1
dotnet --version >nul 2>nul
if not "%errorlevel%"=="0" (
    echo The game needs the .NET SDK, version 10. Please install it and try again.
    pause
    exit /b 1
)
echo Building the game ...
dotnet build src\Game -c Play -v:q -nologo
if not "%errorlevel%"=="0" (
    echo The game could not be built. The first time it needs a connection to the internet.
    pause
    exit /b 1
)
start "" artifacts\bin\Game\play\Fernhoof.exe

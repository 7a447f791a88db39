@echo off
rem Starts the game on Windows, after building what has changed. Elsewhere "play" does it.
rem Whole paths, because a folder of the network can't be changed to.
set DOTNET_CLI_TELEMETRY_OPTOUT=1
set DOTNET_NOLOGO=1
dotnet --version >nul 2>nul
if not "%errorlevel%"=="0" (
    echo The game needs the .NET SDK, version 10. Please install it and try again.
    pause
    exit /b 1
)
echo Building the game ...
dotnet build "%~dp0src\Game" -c Play -v:q -nologo -clp:ErrorsOnly
if not "%errorlevel%"=="0" (
    echo The game could not be built; the lines above tell why. The first time it needs a connection to the internet.
    pause
    exit /b 1
)
start "" "%~dp0artifacts\bin\Game\play\Fernhoof.exe"

/*
 * Grades log entries; LogFile skips Trace and keeps the others up to its limit.
 */
namespace Engine.Diagnostics;

public enum LogLevel
{
    Trace,
    Warning,
    Error,
}

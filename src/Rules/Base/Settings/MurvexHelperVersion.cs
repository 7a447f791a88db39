/*
 * Holds the version as a compile-time constant, which calling assemblies copy when built.
 */
namespace MurvexHelper;

public static class MurvexHelperVersion
{
    public const string version = "0.0.1";
}

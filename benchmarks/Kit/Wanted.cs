using System.Globalization;

namespace Benchmarks;

/// <summary>What the caller has set for a benchmark: `HOURS=1 ./bench hours`.</summary>
internal static class Wanted
{
    public static double Number(string name, double usual) =>
        double.TryParse(Environment.GetEnvironmentVariable(name), CultureInfo.InvariantCulture, out var wanted) ? wanted : usual;
}

namespace Benchmarks;

/// <summary>One set of figures we care about. A file per benchmark; `./bench NAME` finds it by its name.</summary>
public interface IBenchmark
{
    string Name { get; }

    /// <summary>It runs only if it is named.</summary>
    bool TakesLong => false;

    void Run(Action<string, double> report);
}

namespace Benchmarks;

/// <summary>One set of figures we care about. A file per benchmark; `./bench NAME` finds it by its name.</summary>
public interface IBenchmark
{
    string Name { get; }

    void Run(Action<string, double> report);
}

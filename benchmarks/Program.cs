using System.Reflection;
using Benchmarks;
using Engine;

if (args is [BareWindow.Command])
{
    BareWindow.Show();
    return 0;
}

NativeHeap.KeepPicturesApart(); // as the game does
// `./bench NAME` runs the benchmark of that name, `./bench` all that don't take long. Each prints rows `name: value`.
var all = Assembly.GetExecutingAssembly().GetTypes()
    .Where(type => !type.IsAbstract && typeof(IBenchmark).IsAssignableFrom(type))
    .Select(type => (IBenchmark)Activator.CreateInstance(type)!)
    .OrderBy(benchmark => benchmark.Name)
    .ToList();
var chosen = all.FindAll(benchmark => args.Length == 0 ? !benchmark.TakesLong : args.Contains(benchmark.Name));
if (chosen.Count == 0)
{
    Console.Error.WriteLine($"No such benchmark. There are: {string.Join(", ", all.Select(benchmark => benchmark.Name).Distinct())}");
    return 1;
}

foreach (var benchmark in chosen)
    benchmark.Run((row, value) => Console.WriteLine(FormattableString.Invariant($"{row}: {value:0.###}")));
return 0;

using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

/// <summary>
/// Runs a project's tests in its own process: <c>--share FOLDER [WORD...]</c>. Processes with the same folder share the work, each taking
/// the next class that no other has taken. `./test` starts them and adds up what they leave in the folder.
/// </summary>
internal static class TestRunner
{
    /// <summary>Tells after each test class whether all of its tests have run and passed. A listener that throws fails the class.</summary>
    public static event Action<bool>? ClassEnded;

    public static int Main(string[] arguments)
    {
        if (arguments is not ["--share", var shared, .. var words])
        {
            Console.Error.WriteLine("Start the tests with ./test [WORD...]");
            return 2;
        }

        Console.OutputEncoding = System.Text.Encoding.UTF8; // Windows' own alphabet may lack Chinese
        shared = Path.GetFullPath(shared);
        Environment.CurrentDirectory = AppContext.BaseDirectory;
        var assembly = typeof(TestRunner).Assembly;
        using var report = new TestReport(Path.Join(shared, $"{Environment.ProcessId}"));
        using var framework = new XunitTestFramework(report);
        var finder = framework.GetDiscoverer(Reflector.Wrap(assembly));
        var executor = framework.GetExecutor(assembly.GetName());
        var options = new Options();
        var types = assembly.GetExportedTypes().Where(type => !type.IsAbstract && HasWantedTest(type));
        foreach (var type in types.OrderByDescending(type => type.IsDefined(typeof(BeginsFirstAttribute))))
        {
            if (!Take(Path.Join(shared, $"{type.FullName}.taken")))
                continue;

            report.Await(() => finder.Find(type.FullName, includeSourceInformation: false, report, options));
            var all = report.TakeFound();
            var cases = all.Where(found => IsWanted(type, found.TestMethod.Method.Name)).ToList();
            var failures = report.Failures;
            report.Await(() => executor.RunTests(cases, report, options));
            try
            {
                ClassEnded?.Invoke(cases.Count == all.Count && report.Failures == failures);
            }
            catch (Exception error)
            {
                report.Fail(type.FullName!, 0, new ErrorMessage(cases, error), "");
            }
        }

        return report.Failures > 0 ? 1 : 0;

        bool HasWantedTest(Type type) =>
            type.GetMethods().Any(method => method.IsDefined(typeof(FactAttribute)) && IsWanted(type, method.Name));

        bool IsWanted(Type type, string method) =>
            words.Length == 0
            || words.Any(word => $"{type.FullName}.{method}".Contains(word, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Claims a test class. Only one process can create the file.</summary>
    private static bool Take(string file)
    {
        try
        {
            File.Open(file, FileMode.CreateNew, FileAccess.Write, FileShare.ReadWrite).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(file))
        {
            return false;
        }
    }

    /// <summary>The defaults, except that a test's start is reported before it runs.</summary>
    private sealed class Options : ITestFrameworkDiscoveryOptions, ITestFrameworkExecutionOptions
    {
        private readonly Dictionary<string, object?> values = new() { ["xunit.execution.SynchronousMessageReporting"] = true };

        public TValue GetValue<TValue>(string name) => values.TryGetValue(name, out var value) ? (TValue)value! : default!;

        public void SetValue<TValue>(string name, TValue value) => values[name] = value;
    }
}

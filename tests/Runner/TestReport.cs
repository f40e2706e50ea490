using System.Text;
using Xunit.Abstractions;
using Xunit.Sdk;

/// <summary>
/// Receives xUnit's events. Prints failures with the end of the test's log, and writes a line for each test to a file.
/// </summary>
internal sealed class TestReport : Xunit.LongLivedMarshalByRefObject, IMessageSink, IDisposable
{
    private const int LoggedLines = 12;
    private const int StackLines = 12;

    /// <summary>
    /// A test that does nothing for this long, or works much longer, hangs and is ended. Only its own work counts, because on a
    /// busy machine every test takes long.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(4);

    private readonly TextWriter console = Console.Out;
    private readonly StringBuilder logged = new();
    private readonly TextWriter log;
    private readonly SemaphoreSlim done = new(0);
    private readonly StreamWriter results;
    private readonly string running;
    private readonly Timer watchdog;
    private List<ITestCase> found = [];
    private TimeSpan workBefore, workLately;

    /// <param name="files">The path of the report's files, without their extensions.</param>
    public TestReport(string files)
    {
        results = new StreamWriter($"{files}.results") { AutoFlush = true };
        running = $"{files}.running";
        watchdog = new Timer(_ => EndIfItHangs());
        log = TextWriter.Synchronized(new StringWriter(logged));
        Console.SetOut(log);
        Console.SetError(log);
    }

    public int Failures { get; private set; }

    /// <summary>Starts a search for tests or a run, and waits for its end.</summary>
    public void Await(Action start)
    {
        start();
        done.Wait();
    }

    public List<ITestCase> TakeFound() => Interlocked.Exchange(ref found, []);

    public bool OnMessage(IMessageSinkMessage message)
    {
        switch (message)
        {
            case ITestCaseDiscoveryMessage discovery:
                found.Add(discovery.TestCase);
                break;
            case ITestStarting starting:
                File.WriteAllText(running, starting.Test.DisplayName);
                workBefore = workLately = Environment.CpuUsage.TotalTime;
                watchdog.Change(Patience, Patience);
                TakeLogged();
                break;
            case ITestFailed failed:
                Fail(failed.Test.DisplayName, failed.ExecutionTime, failed, failed.Output);
                break;
            case ITestResultMessage result:
                Note(result is ITestSkipped ? "skipped" : "passed", result.ExecutionTime, result.Test.DisplayName);
                break;
            case IFailureInformation failure:
                Fail("outside of any test", 0, failure, "");
                break;
            case IDiscoveryCompleteMessage or ITestAssemblyFinished:
                done.Release();
                break;
        }

        return true;
    }

    public void Dispose()
    {
        watchdog.Dispose();
        results.Dispose();
        File.Delete(running);
    }

    private void EndIfItHangs()
    {
        var work = Environment.CpuUsage.TotalTime;
        var hangs = work - workLately < TimeSpan.FromSeconds(1) || work - workBefore > 2 * Patience;
        workLately = work;
        if (!hangs)
            return;

        console.WriteLine("A test does not come to its end.");
        Environment.Exit(1);
    }

    public void Fail(string test, decimal seconds, IFailureInformation failure, string output)
    {
        Failures++;
        Note("failed", seconds, test);
        var stack = Lines(ExceptionUtility.CombineStackTraces(failure)).Where(line => line.Contains(":line ")).Take(StackLines).ToList();
        var lastLogged = Lines(TakeLogged()).Distinct().TakeLast(LoggedLines).Select(line => $"   log: {line}");
        string[] lines =
        [
            $"FAILED {test}", ExceptionUtility.CombineMessages(failure), .. FailedStatement.Find(stack), .. stack, .. Lines(output), .. lastLogged, "",
        ];
        console.WriteLine(string.Join('\n', lines)); // in one piece: other processes print too
    }

    private void Note(string outcome, decimal seconds, string test) =>
        results.WriteLine($"{outcome} {seconds:0.00} {test.ReplaceLineEndings(" ")}");

    private string TakeLogged()
    {
        lock (log)
        {
            var text = logged.ToString();
            logged.Clear();
            return text;
        }
    }

    private static string[] Lines(string? text) => (text ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries);
}

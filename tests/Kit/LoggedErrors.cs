using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit.Sdk;

[assembly: TestKit.LoggedErrors.FailTheTest]

namespace TestKit;

/// <summary>Errors that the game logs. Each one fails the test unless the test takes it from here.</summary>
public static class LoggedErrors
{
    private static readonly List<string> Untaken = [];

    /// <summary>The errors that no test has taken so far.</summary>
    public static IReadOnlyList<string> Errors
    {
        get
        {
            lock (Untaken)
                return [.. Untaken];
        }
    }

    /// <summary>Takes the errors since the last call. The test must check them itself.</summary>
    public static IReadOnlyList<string> TakeErrors()
    {
        lock (Untaken)
        {
            var taken = Errors;
            Untaken.Clear();
            return taken;
        }
    }

    /// <summary>Checks that exactly one error was logged, and that it contains this text.</summary>
    public static void ExpectError(string part) => Assert.Contains(part, Assert.Single(TakeErrors()));

    internal static void FailIfAny()
    {
        if (TakeErrors() is [_, ..] errors)
            Assert.Fail($"The game logged {errors.Count} unexpected error(s):\n{string.Join('\n', errors.Distinct().Take(3))}");
    }

    [ModuleInitializer]
    internal static void Listen() => Log.Written += static (level, text) =>
    {
        if (level != LogLevel.Error)
            return;

        lock (Untaken)
            Untaken.Add(text);
    };

    [AttributeUsage(AttributeTargets.Assembly)]
    internal sealed class FailTheTestAttribute : BeforeAfterTestAttribute
    {
        public override void After(MethodInfo methodUnderTest) => FailIfAny();
    }
}

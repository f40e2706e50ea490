using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit.Sdk;

[assembly: TestKit.LoggedErrors.FailTheTest]

namespace TestKit;

/// <summary>An error that the game logs fails the test, whatever its class, unless the test takes it from here.</summary>
public static class LoggedErrors
{
    private static readonly List<string> Untaken = [];

    /// <summary>Those that no test has taken so far.</summary>
    public static IReadOnlyList<string> Errors
    {
        get
        {
            lock (Untaken)
                return [.. Untaken];
        }
    }

    /// <summary>The errors since the last call. They are the test's to judge now.</summary>
    public static IReadOnlyList<string> TakeErrors()
    {
        lock (Untaken)
        {
            var taken = Errors;
            Untaken.Clear();
            return taken;
        }
    }

    /// <summary>Exactly one error has been logged, and it has this text in it.</summary>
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

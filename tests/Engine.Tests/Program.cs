using Engine.Tests.Assets;

namespace Engine.Tests;

/// <summary>The entry point for tests that need to start, and kill, this assembly as a program of its own.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        if (arguments is ["write", .. var paths])
            KeyValueStoreTests.WriteForever(paths);
        else if (arguments is ["fill", var disk])
            KeyValueStoreTests.WriteUntilFull(disk);
        else
            return TestRunner.Main(arguments);
        return 0;
    }
}

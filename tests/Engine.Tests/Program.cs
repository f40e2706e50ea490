using Engine.Tests.Assets;

namespace Engine.Tests;

/// <summary>The tests start this assembly as a program of its own where they need one that they can kill.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        if (arguments is ["write", var path])
            KeyValueStoreTests.WriteForever(path);
        else if (arguments is ["fill", var disk])
            KeyValueStoreTests.WriteUntilFull(disk);
        else
            return TestRunner.Main(arguments);
        return 0;
    }
}

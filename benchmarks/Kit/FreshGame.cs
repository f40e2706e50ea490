using Engine;
using Engine.Assets;

namespace Benchmarks;

/// <summary>The program as on a new machine, with a profile that goes with it.</summary>
internal sealed class FreshGame : IDisposable
{
    private readonly ThrowAwayFolder folder = new();

    public FreshGame()
    {
        GameLoop.Reset();
        Folders.Use(folder.Folder("profile"), packaged: null);
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Folders.Use(null, null);
        folder.Dispose();
    }
}

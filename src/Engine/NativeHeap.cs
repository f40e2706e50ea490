using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The memory that the libraries beneath the game take: above all decoded pictures.</summary>
public static partial class NativeHeap
{
    /// <summary>
    /// Linux raises this limit by itself with the first large block that is freed. Pictures then lie among small things, and the memory between
    /// them never goes back to the machine.
    /// </summary>
    private const int LimitOfSmallBlocks = 256 << 10;

    /// <summary>Heaps for small things. Otherwise each thread begins its own, and what it frees there no other can use.</summary>
    private const int MostHeaps = 2;

    /// <summary>Call it first of all in a program that shows pictures.</summary>
    public static void KeepPicturesApart()
    {
        const int mmapThreshold = -3, arenaMax = -8;
        if (!OperatingSystem.IsLinux())
            return;

        try
        {
            _ = mallopt(mmapThreshold, LimitOfSmallBlocks);
            _ = mallopt(arenaMax, MostHeaps);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library, which has no such habit.
        }
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int parameter, int value);
}

using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Settings for the memory of the native libraries, which is mostly decoded pictures.</summary>
public static partial class NativeHeap
{
    /// <summary>
    /// Blocks above this size get pages of their own, which return to the system when they are freed. Linux raises the limit by itself with
    /// the first large block that is freed; pictures would then lie among small blocks and their memory would never return.
    /// </summary>
    private const int LimitOfSmallBlocks = 256 << 10;

    /// <summary>Number of heaps for small blocks. By default each thread gets its own, whose free memory no other thread can use.</summary>
    private const int MostHeaps = 2;

    /// <summary>Call it before anything else in a program that shows pictures.</summary>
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
            // Another C library, which does not have this problem.
        }
    }

    /// <summary>
    /// Returns the free pages between small blocks to the system: some 13 MB after the first screens. It works for 5 to 15 ms on a busy machine, and
    /// a thread that needs a new block may have to wait for it, so call it on another thread.
    /// </summary>
    public static void ReturnFreePages()
    {
        if (!OperatingSystem.IsLinux())
            return;

        try
        {
            _ = malloc_trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // As above.
        }
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int parameter, int value);

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint kept);
}

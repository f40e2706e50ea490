using System.Runtime.InteropServices;
using System.Text;

namespace Desktop;

/// <summary>The console on Windows. The program that players get opens none, but writes to the one from which it was started.</summary>
internal static partial class WindowsConsole
{
    private const uint OfParent = uint.MaxValue;

    public static void Join()
    {
        if (!OperatingSystem.IsWindows())
            return;

        _ = AttachConsole(OfParent);
        Console.OutputEncoding = Encoding.UTF8; // its own alphabet may lack Chinese
    }

    [LibraryImport("kernel32", SetLastError = true)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(uint process);
}

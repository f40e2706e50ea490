using System.Runtime.CompilerServices;

/// <summary>
/// Several people and builds run the same tests at the same time: what a test saves without saying where lies in a folder of
/// its run.
/// </summary>
internal static class OwnFolder
{
    [ModuleInitializer]
    internal static void Use()
    {
        var folder = Directory.CreateTempSubdirectory("tests-").FullName;
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
    }
}

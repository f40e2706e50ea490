using System.Runtime.CompilerServices;

/// <summary>
/// Gives each test run its own folder for files that tests save without naming a place, because several people and builds may run
/// the same tests at the same time.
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

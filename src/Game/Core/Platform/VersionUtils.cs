namespace Game.Core;

/// <summary>Compares versions number by number, so that 1.10 comes after 1.9 and 1.2 is the same as 1.2.0.</summary>
public static class VersionUtils
{
    /// <summary>Whether a version is newer than this program.</summary>
    public static bool CompareAppVersion(string? version) => CompareAppVersionMore(Device.AppVersion, version);

    /// <summary>Whether the second version is newer than the first.</summary>
    public static bool CompareAppVersionMore(string? version1, string? version2)
    {
        if (string.IsNullOrEmpty(version1) || string.IsNullOrEmpty(version2))
            return false;

        var parts1 = version1.Split('.');
        var parts2 = version2.Split('.');
        for (var i = 0; i < Math.Max(parts1.Length, parts2.Length); i++)
        {
            var (a, b) = (ListConvert.intValue(parts1, i), ListConvert.intValue(parts2, i));
            if (a != b)
                return a < b;
        }
        return false;
    }
}

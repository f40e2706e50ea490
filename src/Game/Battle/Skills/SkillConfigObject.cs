namespace Game.Battle;

/// <summary>Rules for skills on the same unit. Skills are identified by the hash of their class name.</summary>
public sealed partial class SkillConfigObject(Dictionary<string, object?>? parameters)
{
    /// <summary>Skills that end when this one starts.</summary>
    public readonly int[]? canInterrupt = getList(parameters.listValue("canInterrupt"));

    /// <summary>Skills that are paused when this one starts.</summary>
    public readonly int[]? canPause = getList(parameters.listValue("canPause"));

    /// <summary>Skills that prevent this one from starting.</summary>
    public readonly int[]? canPreventBy = getList(parameters.listValue("canPreventBy"));

    public static int[]? getList(List<object?>? os) =>
        os == null || os.Count == 0 ? null : [.. os.Select(name => ((string)name!).GetHashCode())];
}

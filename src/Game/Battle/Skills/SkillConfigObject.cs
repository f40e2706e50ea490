namespace Game.Battle;

/// <summary>How a skill gets on with others that run on the same unit. Skills are known by the hash of their class name.</summary>
public sealed class SkillConfigObject(Dictionary<string, object?>? parameters)
{
    /// <summary>Skills that this one ends when it starts.</summary>
    public readonly int[]? canInterrupt = getList(parameters.listValue("canInterrupt"));

    /// <summary>Skills that this one pauses when it starts.</summary>
    public readonly int[]? canPause = getList(parameters.listValue("canPause"));

    /// <summary>Skills that keep this one from starting.</summary>
    public readonly int[]? canPreventBy = getList(parameters.listValue("canPreventBy"));

    public bool canInterruptExist => canInterrupt != null;

    public bool canPauseExist => canPause != null;

    public bool canPreventByExist => canPreventBy != null;

    public static int[]? getList(List<object?>? os) =>
        os == null || os.Count == 0 ? null : [.. os.Select(name => ((string)name!).GetHashCode())];
}

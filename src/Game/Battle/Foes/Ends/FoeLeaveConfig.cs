namespace Game.Battle;

/// <summary>When and how the foe leaves the field alive.</summary>
public sealed partial class FoeLeaveConfig : NSConfigObject
{
    /// <summary>Seconds after which the foe leaves.</summary>
    [Read] public float time { get; private set; }

    [Read] public float speed { get; private set; }

    [Read] public string direction { get; private set; } = Lowercase.Left;

    [Read] public int attackCount { get; private set; }
}

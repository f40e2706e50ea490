namespace Game.Battle;

public enum UnitWarningAniStatus
{
    None,

    /// <summary>The mark is visible.</summary>
    Prepare,

    /// <summary>The mark fades.</summary>
    Stay,

    /// <summary>The mark is hidden.</summary>
    Over,
}

namespace Game.Battle;

/// <summary>The steps of a skill's life. Only its <see cref="SkillManager"/> changes them.</summary>
public enum SkillState
{
    /// <summary>The skill is new, or not run by a manager.</summary>
    None,

    /// <summary>The skill starts after the current update.</summary>
    ToAdd,

    /// <summary>The skill is running.</summary>
    Stay,

    /// <summary>The skill is done, and ends after this frame.</summary>
    UpdateRemove,

    /// <summary>The skill should be ended.</summary>
    ToRemove,

    /// <summary>The skill has ended.</summary>
    Remove,
}

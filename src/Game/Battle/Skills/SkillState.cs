namespace Game.Battle;

/// <summary>Where a skill is in its life. Only its <see cref="SkillManager"/> moves it on.</summary>
public enum SkillState
{
    /// <summary>New, or not run by anybody.</summary>
    None,

    /// <summary>Starts when the skills have had their frame.</summary>
    ToAdd,

    /// <summary>Runs.</summary>
    Stay,

    /// <summary>Done, and ends with this frame.</summary>
    UpdateRemove,

    /// <summary>To be ended.</summary>
    ToRemove,

    /// <summary>Has ended.</summary>
    Remove,
}

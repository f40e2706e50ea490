namespace Game.Battle;

/// <summary>The point from which a foe looks at its target when it decides which way to face.</summary>
public enum FoeResetDirectionType
{
    Normal = 0,

    /// <summary>The middle of the foe's group, so that all of the group face the same way.</summary>
    Group = 1,
}

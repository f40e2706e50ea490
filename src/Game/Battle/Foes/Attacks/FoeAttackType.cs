namespace Game.Battle;

/// <summary>Why a foe attacks.</summary>
public enum FoeAttackType
{
    None,
    Normal,

    /// <summary>It strikes back.</summary>
    Counter,
}
